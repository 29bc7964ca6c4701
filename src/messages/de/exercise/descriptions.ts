/*
 * Maps exercise identifiers to a short German coaching cue, covering strength, cardio, winter and
 * water sports, climbing, yoga, breathing and meditation. The structure is flat: one key leads
 * straight to one text, with no grouping by muscle, equipment or sport. The cues are plain
 * sentences without slots or markup, so they can be displayed as they stand. Variants of a
 * movement have their own entries, and their texts usually stress what the equipment or grip
 * changes instead of repeating the basic technique. The import climbs two folders because this
 * module sits one level deeper than its sibling message modules.
 */
import type { MessageTree } from '../../messageTree'

/**
 * Keys are identifiers, so keep their exact spelling, even the suffix in hack_squat_ac5a4c58; a
 * changed key no longer finds its text. Similar keys are separate entries: mountain_climber counts
 * each knee, mountain_climbers runs for time, and pull_up_weighted and weighted_pull_up differ
 * too. Numbers in the prose must match the exercise: exercise_21s_bicep_curl splits into 7 + 7 + 7
 * = 21 repetitions, and four_seven_eight_breathing takes 4 + 7 + 8 = 19 counts per round. Preserve
 * cautions when shortening, such as never pressing a plate over the face or checking the avalanche
 * report before ski touring.
 */
export const descriptions: MessageTree = {
  ab_scissors:
    'Kreuze im Liegen die gestreckten Beine abwechselnd über- und untereinander; der untere Rücken bleibt fest am Boden.',
  ab_wheel_rollout:
    'Rolle aus dem Kniestand nur so weit vor, wie der Rücken gerade bleibt, und hol das Rad mit dem Bauch zurück.',
  aerobics: 'Einfache Schritte und Sprünge zur Musik halten den Puls oben und fordern die Koordination.',
  air_bike: 'Tritt in die Pedale und schieb und zieh die Griffe: Je mehr du gibst, desto stärker bremst das Windrad.',
  alpine_skiing:
    'Fahr deine Schwünge mit dem Gewicht auf dem Außenski; gebremst und gelenkt wird aus den Oberschenkeln.',
  alternate_nostril_breathing:
    'Verschließ immer ein Nasenloch und atme auf der Seite wieder ein, auf der du gerade ausgeatmet hast.',
  antagonist_conditioning:
    'Drück- und Streckübungen für alle, die klettern, als Ausgleich zum vielen Ziehen an der Wand.',
  aqua_jogging:
    'Lauf mit Auftriebsgürtel aufrecht im tiefen Wasser: volle Arbeit für Herz und Beine, kein Stoß für die Gelenke.',
  arnold_press_dumbbell:
    'Beginn mit den Handflächen zu dir und dreh sie beim Drücken nach vorn; so arbeitet die vordere Schulter den ganzen Weg mit.',
  around_the_world:
    'Führ auf der Bank zwei leichte Kurzhanteln in weitem Bogen von den Hüften bis über den Kopf und zurück.',
  assisted_pistol_squats:
    'Halt dich an Pfosten oder Gurt fest und hilf nur so viel mit, dass du auf einem Bein runter- und wieder hochkommst.',
  back_extension:
    'Beug dich über dem Polster aus der Hüfte und komm hoch, bis der Körper eine Linie bildet – nicht weiter.',
  back_extension_machine:
    'Setz dich tief in den Sitz und drück das Polster langsam nach hinten, damit der Rückenstrecker die Arbeit macht und kein Schwung.',
  back_extension_weighted_hyperextension:
    'Drück eine Scheibe an die Brust – aber erst, wenn zwanzig saubere Wiederholungen ohne Gewicht leichtfallen.',
  back_squat:
    'Stange auf den oberen Rücken, tief in den Bauch atmen, zwischen die Füße setzen und den Boden wegdrücken.',
  backstroke: 'Halt die Hüfte dicht an der Oberfläche, schau zur Decke und lass die Schultern mit jedem Armzug rollen.',
  ball_slams: 'Streck dich mit dem Ball ganz lang und schleudere ihn mit dem ganzen Rumpf auf den Boden.',
  band_pullaparts:
    'Zieh ein leichtes Band auf Schulterhöhe auseinander, bis es die Brust berührt; gut für die Haltung und zum Aufwärmen.',
  barbell_curl: 'Lass die Ellbogen an den Seiten und heb die Stange, ohne dich zurückzulehnen.',
  barbell_lunge:
    'Mach mit der Stange auf dem Rücken einen so langen Schritt, dass die vordere Ferse unten am Boden bleibt.',
  barbell_row: 'Beug dich aus der Hüfte vor, halt diesen Winkel und zieh die Stange an die unteren Rippen.',
  battle_ropes:
    'Knie locker, Brust auf, und dann Wellen schlagen, die bis zur Befestigung durchlaufen, solange die Uhr tickt.',
  bear_crawl:
    'Lauf auf Händen und Füßen, die Knie knapp über dem Boden, der Rücken so ruhig, dass eine Tasse darauf stehen bliebe.',
  behind_the_back_curl_cable:
    'Stell dich einen Schritt vor den unteren Zug: Der Arm beginnt hinter dir, und der Bizeps arbeitet aus der Dehnung.',
  behind_the_back_wrist_curl_barbell:
    'Halt die Stange hinter den Oberschenkeln, lass sie bis in die Fingerspitzen rollen und beug nur die Handgelenke.',
  behind_the_neck_press:
    'Nur für Schultern, die das schmerzfrei können: eine leichte Stange aus dem Nacken drücken, Ellbogen senkrecht darunter.',
  belt_squat_machine: 'Das Gewicht hängt an der Hüfte: Die Beine arbeiten schwer, der Rücken hat frei.',
  bench_dips:
    'Hände hinter dir auf die Bank, Gesäß nah an die Kante, und die Ellbogen höchstens bis zum rechten Winkel beugen.',
  bench_leg_pull_in: 'Setz dich quer auf die Bank, lehn dich etwas zurück und bring Knie und Brust zusammen.',
  bench_press:
    'Schulterblätter zusammen, Füße fest, Stange zur unteren Brust und dann hoch und leicht nach hinten drücken.',
  bench_press_cable:
    'Stell die Bank zwischen zwei untere Züge: Die Kabel ziehen nach außen, und die Brust muss die Griffe zusammenhalten.',
  bench_press_wide_grip_barbell:
    'Eine Handbreit weiter gegriffen wird der Weg kürzer und die Brust arbeitet mehr; nimm den Schultern zuliebe weniger Gewicht.',
  bent_arm_barbell_pullover:
    'Lass den Winkel im Ellbogen gleich und senk die Stange hinter den Kopf, bis du die Dehnung im Latissimus spürst.',
  bent_over_row_band:
    'Stell dich auf das Band, beug dich vor und zieh die Ellbogen an den Rippen vorbei; am schwersten wird es ganz oben.',
  bent_over_row_dumbbell:
    'Zwei Kurzhanteln hängen unter den Schultern; rudere sie zur Hüfte, während der Oberkörper bleibt, wo er ist.',
  bent_over_row_smith_machine:
    'Die Schienen führen die Stange, und du kannst dich ganz auf das Zusammenziehen der Schulterblätter konzentrieren.',
  bicep_curl_cable: 'Das Kabel zieht auch oben noch: Halt dort kurz an, bevor du ablässt.',
  bicep_curl_machine:
    'Stell den Sitz so ein, dass die Oberarme ganz aufliegen und die Ellbogen auf Höhe der Drehachse sind.',
  bicep_curl_suspension:
    'Lehn dich mit gestreckten Armen zurück und zieh dich zu den Händen; je weiter vorn die Füße, desto schwerer.',
  bicycle_crunch:
    'Dreh die Rippen zum gegenüberliegenden Knie und lass dir Zeit: Langsam treten bringt mehr als schnelle Ellbogen.',
  bicycle_crunch_raised_legs:
    'Beide Füße bleiben die ganze Zeit in der Luft; der untere Bauch bekommt zwischen den Seiten keine Pause.',
  bird_dog: 'Streck im Vierfüßlerstand einen Arm und das gegenüberliegende Bein aus, ohne dass das Becken kippt.',
  body_scan_meditation:
    'Wandere mit der Aufmerksamkeit von den Zehen bis zum Kopf und nimm wahr, was da ist, ohne es ändern zu müssen.',
  bouldering:
    'Kurze, knifflige Züge über der Matte: Lies sie vom Boden aus, mach Pausen zwischen den Versuchen und klettere wenn möglich ab.',
  box_breathing: 'Einatmen, halten, ausatmen, halten: jedes Mal bis vier gezählt, als gingst du um ein Quadrat.',
  box_jump:
    'Lande so leise, wie du abspringst, richte dich auf der Box ganz auf und steig herunter, statt zu springen.',
  box_squat: 'Setz dich kontrolliert nach hinten auf die Box, bleib kurz unter Spannung und steh ohne Schwung auf.',
  boxing: 'Dreh Hüfte und Fuß in jeden Schlag hinein und hol die Hand sofort ans Kinn zurück.',
  breaststroke: 'Ziehen, atmen, Beinschlag, gleiten: Im langen, schmalen Gleiten sparst du Kraft.',
  breath_awareness_meditation:
    'Folge jedem Atemzug, wie er kommt; schweifen die Gedanken ab, hol sie freundlich zurück.',
  breathwork_session:
    'Jedes Atemmuster, das dir guttut, im Sitzen oder Liegen; wird dir schwindlig, atme einfach normal weiter.',
  bulgarian_split_squat:
    'Hinterer Fuß auf die Bank, Gewicht auf den vorderen, und senkrecht sinken, bis der Oberschenkel waagerecht ist.',
  bulgarian_split_squat_barbell:
    'Such dir den Abstand der Füße erst ohne Gewicht; mit der Stange auf dem Rücken lässt er sich kaum noch korrigieren.',
  burpee: 'Hände runter, Füße zurück, Füße vor, aufstehen: Wähl ein Tempo, das du auch in fünf Minuten noch hältst.',
  burpee_broad_jumps: 'Spring aus jedem Burpee beidbeinig nach vorn und lande mit gebeugten Knien.',
  burpee_over_the_bar: 'Brust neben der Langhantel zum Boden, seitlich hinüberhüpfen und drüben gleich wieder runter.',
  butterfly: 'Zwei Beinschläge je Armzug, einer beim Eintauchen, einer beim Ausheben; die Welle beginnt in der Brust.',
  butterfly_pec_deck: 'Griffe auf Brusthöhe, und dann mit der Brust zusammenführen statt mit den Händen drücken.',
  cable_core_pallof_press:
    'Steh seitlich zum Zug und drück den Griff von der Brust weg, während das Kabel vergeblich versucht, dich zu drehen.',
  cable_crunch: 'Knie dich unter das Seil und roll die Rippen Richtung Becken; die Hüfte bewegt sich nicht mit.',
  cable_fly_crossovers:
    'Geh zwischen zwei hohen Zügen einen Schritt vor und umarme ein großes Fass, bis sich die Hände treffen.',
  cable_pull_through:
    'Steh mit dem Rücken zum unteren Zug, lass die Hüfte vom Seil nach hinten ziehen und richte dich mit dem Gesäß auf.',
  cable_triceps_pushdown:
    'Nur die Unterarme bewegen sich: Stange bis zu den Oberschenkeln drücken und hochlassen, bis die Ellbogen gut gebeugt sind.',
  cable_twist_down_to_up:
    'Zieh den Griff vom Knie diagonal über die andere Schulter und dreh dabei auf den Fußballen mit.',
  cable_twist_up_to_down:
    'Hack diagonal von der Schulter zum gegenüberliegenden Knie; die Arme übertragen nur, gedreht wird aus dem Rumpf.',
  calf_extension_machine:
    'Drück die Platte mit den Fußballen weg und lass die Fersen zurückkommen, bis die Waden lang werden.',
  calf_press_machine: 'Fußballen auf die Unterkante, Knie fast gestreckt, und die Sicherung bleibt eingehängt.',
  calf_raise:
    'Komm über die Großzehen hoch, halt eine Sekunde und nimm dir für den Weg nach unten doppelt so viel Zeit.',
  calisthenics_session: 'Deine eigene Mischung aus Übungen und Skills, nur mit dem Körpergewicht.',
  canoeing:
    'Setz das Stechpaddel weit vorn ein und zieh mit der Drehung des Rumpfs; wechsle die Seite, bevor ein Arm müde wird.',
  chest_dip_assisted:
    'Lass Maschine oder Band einen Teil deines Gewichts tragen, bis du vorgeneigt und tief sauber drücken kannst.',
  chest_dip_weighted:
    'Häng eine Scheibe an den Gürtel, neig die Brust vor und geh runter, bis die Schultern auf Höhe der Ellbogen sind.',
  chest_fly: 'Öffne die Arme mit leicht gebeugten Ellbogen, bis die Brust spannt, und schließ sie auf demselben Bogen.',
  chest_fly_band:
    'Befestige das Band auf Brusthöhe hinter dir; am stärksten zieht es, wo sich die Hände treffen – halt genau dort.',
  chest_fly_machine:
    'Der Rücken bleibt am Polster; stell den Start so ein, dass die Hände knapp vor den Schultern bleiben.',
  chest_press_band:
    'Leg das Band um den oberen Rücken, fass die Enden und drück nach vorn: Bankdrücken für die Reisetasche.',
  chest_press_machine:
    'Zuerst die Sitzhöhe: Die Griffe gehören auf Brustmitte, dann drück, ohne die Schultern hochzuziehen.',
  chest_supported_incline_row_dumbbell:
    'Leg dich bäuchlings auf die Schrägbank, damit der untere Rücken entspannt, und rudere mit beiden Armen.',
  chest_supported_reverse_fly_dumbbell:
    'Liegt die Brust auf der Bank, hilft kein Schwung: Die hintere Schulter muss das Heben allein erledigen.',
  chest_supported_t_bar_row: 'Drück das Brustbein ins Polster und zieh, bis die Ellbogen am Körper vorbei sind.',
  chest_supported_y_raise_dumbbell:
    'Heb sehr leichte Hanteln mit den Daumen nach oben zum Y; hier arbeitet der untere Trapezmuskel, nicht der Ehrgeiz.',
  chin_up:
    'Mit den Handflächen zu dir hilft der Bizeps kräftig mit; starte mit gestreckten Armen und bring das Schlüsselbein zur Stange.',
  chin_up_assisted: 'Nimm so wenig Hilfe, dass das Kinn gerade noch über die Stange kommt.',
  chin_up_weighted: 'Gehen acht Stück locker, häng etwas Eisen an den Gürtel und mach wieder Fünfersätze.',
  clamshell: 'Öffne in Seitenlage das obere Knie wie eine Muschel, ohne dass das Becken nach hinten rollt.',
  clap_push_ups: 'Drück dich so kräftig ab, dass es für ein Klatschen reicht, und fang dich mit gebeugten Ellbogen ab.',
  clean: 'Beschleunige die Stange beim Aufstehen, tauch darunter und fang sie in der Hocke auf den Schultern.',
  clean_and_jerk:
    'Vom Boden auf die Schultern, kurz atmen, dann aus den Beinen über Kopf: ein ganzer Sport in einer Bewegung.',
  clean_and_press: 'Bring das Gewicht mit den Beinen auf die Schultern und drück es dann ohne sie nach oben.',
  clean_pull:
    'Alles, was zum Umsetzen gehört, nur ohne Fangen: Boden wegdrücken, über der Stange bleiben, lang werden, Schultern hoch.',
  climbing:
    'Routen am Seil, in der Halle oder am Fels: Vertrau den Füßen, schüttle aus, wo es geht, und prüft gegenseitig den Knoten.',
  close_grip_bench_press: 'Hände schulterbreit, Ellbogen nah am Körper; so übernimmt der Trizeps viel von der Arbeit.',
  coherent_breathing:
    'Rund fünfeinhalb Sekunden ein, genauso lange aus, ohne Pause: ein ruhiger Rhythmus für zehn Minuten.',
  concentration_curl: 'Stütz im Sitzen den Ellbogen innen am Oberschenkel ab und lass die Schulter aus dem Spiel.',
  cossack_squat: 'Verlagere dich ganz über einen Fuß, streck das andere Bein und lass dessen Zehen nach oben zeigen.',
  cross_body_hammer_curl:
    'Führ die Hantel mit dem Daumen nach oben zur anderen Schulter; das trifft die tieferen Armbeuger.',
  cross_country_skiing:
    'Abdrücken, gleiten und lange genug auf einem Ski stehen, um es zu genießen; bergauf helfen die Stöcke.',
  crunch: 'Roll die Schulterblätter vom Boden und atme dabei aus; zwischen Kinn und Brust passt eine Faust.',
  crunch_machine:
    'Beug dich aus den Rippen und halt die Griffe nur locker, sonst nehmen die Arme dem Bauch die Arbeit ab.',
  crunch_weighted: 'Halt eine Scheibe auf der Brust oder, wenn das zu leicht wird, mit gestreckten Armen darüber.',
  curtsy_lunge_dumbbell:
    'Setz ein Bein schräg hinter das andere wie beim Knicks, die Hüfte bleibt vorn; du spürst es seitlich am Gesäß.',
  cycling_session:
    'Schalte früh, halt eine Trittfrequenz, die dir liegt, und iss auf langen Fahrten, bevor der Hunger kommt.',
  dead_bug: 'Senk Arm und Gegenbein Richtung Boden, während der untere Rücken ihn nie verlässt.',
  dead_hang:
    'Häng mit gestreckten Armen an der Stange und atme: gut für Griffkraft, Schultern und einen langen Rücken.',
  deadlift:
    'Stange über der Fußmitte, Spannung aufnehmen, Rücken gerade, Boden wegdrücken und die Hüfte nach vorn bringen.',
  deadlift_band: 'Stell dich auf das Band und übe das Beugen aus der Hüfte, ganz ohne schweres Gewicht.',
  deadlift_dumbbell: 'Lass die Hanteln an den Beinen bis zur Schienbeinmitte gleiten und richte dich am Stück auf.',
  deadlift_high_pull:
    'Nutz den Schwung der Hüfte, damit die Stange bis zur unteren Brust steigt, die Ellbogen über den Händen.',
  deadlift_smith_machine:
    'Stell dich so hin, dass die geführte Stange die Schienbeine streift; die Schienen passen sich dir nicht an.',
  decline_bench_press_barbell:
    'Füße einhaken, Stange zur unteren Brustkante, und bei jedem schweren Satz steht jemand dabei.',
  decline_bench_press_dumbbell:
    'Nimm die Hanteln beim Zurücklegen von den Oberschenkeln mit; zum Aufstehen nimmt sie dir am besten jemand ab.',
  decline_bench_press_machine: 'Drück aus Achselhöhe nach vorn und unten; das fordert vor allem die untere Brust.',
  decline_bench_press_smith_machine:
    'Leg dich so, dass die Stange knapp unter den Brustwarzen aufkommt, und häng sie ein, bevor die Arme aufgeben.',
  decline_chest_fly_dumbbell:
    'Kopf tiefer als die Hüfte, leichte Hanteln, und nur so weit öffnen, wie es den Schultern angenehm ist.',
  decline_crunch: 'Häng die Füße ein und lös den oberen Rücken von der Bank; durch die Neigung zählt jeder Zentimeter.',
  decline_crunch_weighted: 'Eine Scheibe vor der Brust macht aus fünfzehn leichten Crunches zehn ehrliche.',
  decline_push_up: 'Füße auf eine Stufe, Hände am Boden: mehr Last für obere Brust und vordere Schulter.',
  diamond_push_up: 'Daumen und Zeigefinger bilden unter dem Brustbein eine Raute – die Rechnung zahlt der Trizeps.',
  diaphragmatic_breathing: 'Eine Hand auf den Bauch, eine auf die Brust: Nur die untere soll sich heben.',
  dip: 'Stütz dich auf die Holme, senk dich, bis die Oberarme fast waagerecht sind, und drück dich ohne Schwung hoch.',
  downward_dog:
    'Schieb die Hüfte nach hinten oben, beug ruhig die Knie: Ein langer Rücken ist wichtiger als gestreckte Beine.',
  drag_curl: 'Zieh die Stange dicht am Körper hoch und lass die Ellbogen dabei nach hinten wandern.',
  dragon_flag:
    'Halt dich hinter dem Kopf an der Bank fest und senk den ganzen Körper wie ein Brett, das auf den Schultern liegt.',
  dragonfly:
    'Eng verwandt mit der Dragon Flag: Rippen und Becken bleiben verbunden; beug lieber die Knie, als ins Hohlkreuz zu fallen.',
  dumbbell_bench_press:
    'Jeder Arm muss seine eigene Bahn halten, dafür kommen die Hände etwas tiefer als mit der Stange.',
  dumbbell_curl:
    'Handflächen nach vorn, Ellbogen an den Seiten: Nur die Unterarme bewegen sich, und sie sinken langsam.',
  dumbbell_rdl:
    'Schieb die Hüfte zurück, als wolltest du eine Autotür zudrücken, und kehr um, wenn die Beinrückseite spannt.',
  dumbbell_reverse_fly: 'Breite vorgebeugt die Arme zur Seite aus und führ mit den Ellbogen, nicht mit den Händen.',
  dumbbell_row: 'Stütz eine Hand auf die Bank und zieh die Hantel Richtung Hosentasche.',
  dumbbell_shoulder_press:
    'Unterarme senkrecht unter den Hanteln, Rippen unten, und drücken, bis die Arme neben den Ohren sind.',
  dumbbell_snatch: 'Ein einziger Zug vom Boden bis über Kopf: Die Beine werfen, der Arm lenkt nur.',
  dumbbell_squeeze_press:
    'Drück die beiden Hanteln von Anfang bis Ende gegeneinander; dieser Druck ist die halbe Übung.',
  easy_run: 'So langsam, dass du in ganzen Sätzen reden kannst; der größte Teil deiner Läufe darf sich so anfühlen.',
  elbow_to_knee: 'Leg einen Knöchel auf das andere Knie und bring den gegenüberliegenden Ellbogen dorthin.',
  elliptical: 'Steh aufrecht, drück über die Fersen und nimm die Griffe mit, damit auch die Arme etwas tun.',
  exercise_21s_bicep_curl:
    'Sieben von unten bis zur Mitte, sieben von der Mitte bis oben, sieben ganz: Nimm eine leichte Stange.',
  ez_bar_biceps_curl: 'Auf der gebogenen Stange liegen die Handgelenke natürlicher; viele Ellbogen danken es dir.',
  ez_bar_spider_curl: 'Brust auf der Schrägbank, die Arme hängen senkrecht, und kein Schwung hilft dir.',
  face_pull: 'Zieh das Seil Richtung Augenbrauen und teil die Enden, bis die Hände neben den Ohren ankommen.',
  farmers_carry: 'Nimm in jede Hand etwas Schweres und geh, als sollte es keiner merken.',
  feet_up_bench_press_barbell:
    'Ohne Füße am Boden fehlt der Druck aus den Beinen: Nimm weniger Gewicht und finde auf der Bank dein Gleichgewicht.',
  fire_hydrants: 'Heb im Vierfüßlerstand ein gebeugtes Bein zur Seite, während Schultern und Becken gerade bleiben.',
  floor_press_barbell: 'Drück vom Boden aus: Unten ruhen die Oberarme kurz auf, das schont die Schultern.',
  floor_press_dumbbell: 'Ein Stück Boden genügt; dreh die Handflächen zueinander und drück nach kurzem Stopp.',
  floor_triceps_dip: 'Stütz dich im Sitzen hinter dir ab, heb das Gesäß und beug die Ellbogen gerade nach hinten.',
  flutter_kicks:
    'Kleine, schnelle Beinschläge eine Handbreit über dem Boden; löst sich der Rücken, nimm die Beine höher.',
  foam_rolling:
    'Roll langsam über den Muskel, bleib an empfindlichen Stellen ein paar Atemzüge und spar Gelenke und Knochen aus.',
  four_seven_eight_breathing:
    'Vier ein, sieben halten, acht aus: ein langsamer Takt, den viele vor dem Einschlafen mögen.',
  frog_jumps:
    'Geh in die breite Hocke, berühr den Boden und spring nach vorn; erst sicher landen, dann der nächste Sprung.',
  frog_pumps_dumbbell:
    'Fußsohlen aneinander, Knie nach außen, eine Hantel auf der Hüfte, und kurze, kräftige Stöße aus dem Gesäß.',
  front_lever:
    'Halt dich mit gestreckten Armen waagerecht unter der Stange, Gesicht nach oben, und zieh sie gedanklich zur Hüfte.',
  front_lever_raise:
    'Heb den gestreckten Körper aus dem Hang in die Waagerechte und senk ihn wieder, die Arme bleiben lang.',
  front_raise_band:
    'Stell dich auf das Band und heb bis auf Augenhöhe; das letzte Stück ist das schwerste, also lass dir Zeit.',
  front_raise_barbell: 'Die leere Stange reicht völlig: von den Oberschenkeln bis Schulterhöhe, ohne Hilfe der Hüfte.',
  front_raise_cable:
    'Lass das Kabel zwischen den Beinen durchlaufen, dann steht die vordere Schulter vom ersten Grad an unter Zug.',
  front_raise_dumbbell:
    'Heb die Arme auf Schulterhöhe, Daumen leicht nach oben, und senk sie so langsam, wie sie gestiegen sind.',
  front_raise_suspension:
    'Lehn dich in die Gurte zurück und führ die gestreckten Arme nach oben, bis du aufrecht stehst.',
  front_squat_barbell:
    'Die Stange liegt auf den Schultern, nicht in den Händen; bleiben die Ellbogen oben, bleibt es auch der Oberkörper.',
  full_squat: 'Geh runter, bis die Hüfte deutlich unter den Knien ist, solange der untere Rücken seine Form behält.',
  glute_bridge: 'Kipp in Rückenlage erst das Becken und heb es dann, bis Knie, Hüfte und Schultern eine Linie bilden.',
  glute_bridge_barbell: 'Roll die gepolsterte Stange in die Hüftbeuge und heb vom Boden aus: kurzer Weg, viel Last.',
  glute_ham_raise:
    'Knöchel fixiert, Knie am Polster: Senk dich wie eine Zugbrücke und zieh dich mit der Beinrückseite wieder hoch.',
  glute_kickback_machine: 'Schieb die Platte mit der Ferse zurück und hör auf, bevor der untere Rücken mithilft.',
  glute_kickback_on_floor:
    'Drück im Vierfüßlerstand eine Fußsohle Richtung Decke, das Knie bleibt rechtwinklig gebeugt.',
  goblet_squat:
    'Halt das Gewicht wie einen vollen Kelch vor der Brust und lass die Ellbogen zwischen die Knie tauchen.',
  good_morning:
    'Verbeug dich mit leichter Stange auf dem Rücken aus der Hüfte, bis die Beinrückseite spannt, und richte dich auf.',
  gorilla_row_kettlebell: 'Steh breit über zwei Kettlebells, rudere die eine und drück dabei die andere in den Boden.',
  gravel_ride: 'Asphalt, Waldweg, Schotter: lockere Hände, wenig Reifendruck und den Blick dahin, wo du hinwillst.',
  guided_meditation:
    'Starte eine eigene Aufnahme, mach es dir bequem und folge der Stimme. Die App bringt nur den Timer mit.',
  hack_squat: 'Rücken ans Polster, Füße etwas nach vorn, und die Knie so tief beugen, wie die Fersen unten bleiben.',
  hack_squat_ac5a4c58:
    'Der Schlitten hält für dich das Gleichgewicht; so kannst du die Oberschenkel bis zur letzten sauberen Wiederholung fordern.',
  hammer_curl_band:
    'Daumen nach oben, Band unter beide Füße, und auf dem Rückweg gegenhalten, statt es schnalzen zu lassen.',
  hammer_curl_cable: 'Fass das Seil mit den Daumen nach oben und bring die Knoten zur Vorderseite der Schultern.',
  hammer_curl_dumbbell:
    'Halt die Hanteln wie zwei Hämmer; der neutrale Griff stärkt den äußeren Oberarm und den Unterarm.',
  handstand_hold: 'Schieb den Boden weg, press die Beine zusammen und balanciere mit den Fingerspitzen.',
  handstand_push_up: 'Senk den Kopf vor die Hände, sodass ein Dreieck entsteht, und drück dich wieder hoch.',
  hang_clean: 'Starte knapp über den Knien: Ein kurzer, scharfer Hüftstoß muss reichen.',
  hang_snatch: 'Lass die Stange im breiten Griff bis zu den Knien gleiten und bring sie in einem Zug über Kopf.',
  hangboard_repeaters:
    'Wärm dich erst auf, dann häng mit offener oder halb aufgestellter Hand und aktiven Schultern; bei stechendem Schmerz ist Schluss.',
  hanging_knee_raise: 'Heb die Knie über Hüfthöhe und roll das Becken ein; erst dieses Einrollen ist Bauchtraining.',
  hanging_leg_raise:
    'Heb die langen Beine ohne Schwung bis zur Waagerechten und beginn jedes Mal aus dem ruhigen Hang.',
  heel_taps:
    'Tipp in Rückenlage mit angestellten Beinen abwechselnd seitlich an die Fersen, die Schultern leicht abgehoben.',
  hex_press_dumbbell:
    'Leg die flachen Seiten zweier Hex-Hanteln über der Brust aneinander und drück hoch, ohne dass eine Lücke entsteht.',
  high_knee_skips: 'Hüpf wie früher auf dem Schulhof, nur höher: Das Knie treibt nach oben, der Gegenarm geht mit.',
  high_knees: 'Lauf auf dem Fußballen auf der Stelle und bring jedes Knie bis auf Gürtelhöhe.',
  hiit: 'Kurze Belastungen nah am Limit mit echten Pausen dazwischen; zweimal pro Woche genügt den meisten.',
  hiking: 'Geh langsamer los, als dir zumute ist, trink früh und heb dir Kraft für den Abstieg auf.',
  hill_repeats:
    'Lauf mit kurzen, federnden Schritten hinauf, geh hinunter, bis der Atem wieder da ist, und dann von vorn.',
  hip_abduction_cable:
    'Manschette ans äußere Bein, aufrecht stehen und das Bein aus der Hüfte zur Seite führen, Zehen nach vorn.',
  hip_abduction_machine:
    'Drück die Knie gegen die Polster auseinander und halt den weitesten Punkt einen Atemzug lang.',
  hip_adduction_cable:
    'Das Kabel zieht das nahe Bein nach außen; führ es am Standbein vorbei nach innen, ohne dich zu verdrehen.',
  hip_adduction_machine: 'Wähl eine Startweite mit leichter Dehnung und schließ die Beine ohne Ruck.',
  hip_thrust:
    'Schulterblätter auf die Bank, Stange auf die Hüfte; oben stehen die Schienbeine senkrecht, das Kinn bleibt an der Brust.',
  hip_thrust_bodyweight:
    'Lern hier den Weg: oberer Rücken an der Sofakante, Rippen unten, oben zwei Sekunden anspannen.',
  hip_thrust_dumbbell:
    'Leg die Hantel quer auf die Hüfte, halt sie mit beiden Händen und heb, bis der Rumpf waagerecht ist.',
  hip_thrust_machine:
    'Leg den Gurt tief über die Hüftknochen – und freu dich, dass du keine Stange in Position rollen musst.',
  hip_thrust_smith_machine:
    'Stell die Bank so, dass die Stange genau die Hüftbeuge trifft, und prüf das erst ohne Scheiben.',
  hollow_hold: 'Drück den unteren Rücken in den Boden und lass Arme und Beine so tief schweben, wie er es zulässt.',
  hollow_rock: 'Behalt die Bananenform des Hollow Holds und schaukle darauf von den Schulterblättern bis zum Becken.',
  incline_bench_press: 'Stell die Bank auf rund dreißig Grad und bring die Stange zur oberen Brust.',
  incline_bench_press_dumbbell:
    'Hol die Hanteln mit den Knien hoch, richte die Schultern ein und drück sie über den Schlüsselbeinen zueinander.',
  incline_bench_press_smith_machine:
    'Schieb die Bank so, dass die Stange eine Handbreit unter dem Kinn auf die obere Brust kommt.',
  incline_chest_fly_dumbbell:
    'Die leichte Schräge bringt die Dehnung in die obere Brust; leichte Hanteln halten sie aus dem Gelenk heraus.',
  incline_chest_press_machine:
    'Hier drückst du schräg nach oben; stell den Sitz so tief, dass die Griffe neben der oberen Brust beginnen.',
  incline_db_curl:
    'Lehn dich zurück und lass die Arme hinter dem Körper hängen; von dort fühlen sich auch kleine Gewichte groß an.',
  incline_push_ups: 'Hände auf Tisch, Bank oder Stufe: Je höher, desto leichter gelingt der erste gute Liegestütz.',
  indoor_trainer_ride:
    'Ventilator an, Handtuch über den Lenker und einen klaren Plan: Auf der Rolle wird jede Minute getreten.',
  inverted_row:
    'Leg dich unter eine tiefe Stange, steif wie ein Brett von der Ferse bis zum Kopf, und zieh die Brust heran.',
  iso_lateral_chest_press_machine:
    'Jede Seite hat ihren eigenen Hebel; der stärkere Arm kann dem schwächeren nichts abnehmen.',
  iso_lateral_high_row_machine: 'Zieh von vorn oben zur Seite der Brust, die Ellbogen Richtung Gesäßtaschen.',
  iso_lateral_low_row:
    'Die Griffe starten tief; zieh sie zur Taille und lass die Schulterblätter auf dem Rückweg nach vorn gleiten.',
  iso_lateral_row_machine:
    'Rudere mit beiden Armen zugleich oder nacheinander und finde heraus, welche Seite sich bisher gedrückt hat.',
  jack_knife_suspension:
    'Füße in die Schlaufen, Hände am Boden: Zieh die Hüfte mit gestreckten Beinen hoch und senk sie, bis dein Körper gerade ist.',
  jackknife_sit_up:
    'Rumpf und Knie kommen gleichzeitig hoch und treffen sich über der Hüfte; dazwischen legst du dich wieder lang ab.',
  jm_press_barbell:
    'Halb enges Bankdrücken, halb Skullcrusher: Senk eine leichte Stange Richtung Schlüsselbein, die Ellbogen zeigen nach vorn.',
  jump_rope: 'Dreh das Seil aus den Handgelenken und spring nur so hoch, dass es gerade durchpasst.',
  jump_shrug:
    'Spring mit der Stange in den Händen und lass die Schultern bis zu den Ohren folgen; so lernst du den explosiven Zug.',
  jump_squat: 'Geh in die halbe Hocke, spring so hoch du kannst und federe die Landung über den ganzen Fuß ab.',
  jumping_jack: 'Arme und Beine auf, Arme und Beine zu: Das älteste Aufwärmen wirkt immer noch.',
  jumping_lunge: 'Wechsle die Beine in der Luft und lande im Ausfallschritt, das vordere Knie über dem Fuß.',
  kayaking: 'Setz das Blatt neben den Zehen ein und dreh den Rumpf auf; die Arme halten vor allem fest.',
  kettlebell_around_the_world:
    'Gib die Kettlebell um die Taille von Hand zu Hand und steh so fest, dass die Hüfte nicht mitwandert.',
  kettlebell_clean:
    'Führ die Kugel eng am Körper und lass die Hand um den Griff gleiten, dann landet sie ohne Schlag am Unterarm.',
  kettlebell_curl:
    'Fass den Griff an den Seiten oder mit einer Hand; das tief hängende Gewicht fordert auch das Handgelenk.',
  kettlebell_halo:
    'Führ die umgedrehte Kettlebell in engen Kreisen um den Kopf, dreimal je Richtung; das löst steife Schultern.',
  kettlebell_high_pull:
    'Zieh am höchsten Punkt des Schwungs den Ellbogen zurück, bis die Kugel auf Schulterhöhe neben dir schwebt.',
  kettlebell_shoulder_press:
    'Drück aus der Halteposition an der Schulter in leichtem Bogen hoch und greif dabei fest zu.',
  kettlebell_snatch:
    'In einem Schwung zwischen den Beinen hervor bis über Kopf; stoß oben durch, bevor die Kugel umschlägt.',
  kettlebell_swing: 'Ein schneller Hüftstoß schickt die Kugel nach vorn; die Arme sind nur das Seil, an dem sie hängt.',
  kettlebell_windmill:
    'Ein Arm hält die Kugel oben, der Blick bleibt daran, und die Hüfte schiebt zur Seite, bis die freie Hand das Schienbein findet.',
  kipping_pull_up:
    'Schwing aus der Hollow-Haltung in den Bogen und nimm den Schwung mit über die Stange – aber erst, wenn dir strikte Klimmzüge leichtfallen.',
  knee_raise_parallel_bars:
    'Drück dich aus den Unterarmpolstern heraus, statt einzusinken, und zieh die Knie zur Brust.',
  kneeling_pulldown_band: 'Häng das Band oben an die Tür, knie dich darunter und zieh die Ellbogen zu den Rippen.',
  kneeling_push_up:
    'Knie, Hüfte und Schultern bilden eine Linie; auch hier geht die Hüfte gleichzeitig mit der Brust runter.',
  l_sit: 'Stütz dich mit gestreckten Armen hoch und halt die Beine vor dir – am Anfang auch nur eins.',
  landmine_180: 'Führ das Stangenende mit langen Armen im Bogen von Hüfte zu Hüfte und dreh die Füße mit.',
  landmine_row: 'Stell dich über die Stange, häng einen Griff darunter und zieh, bis die Scheiben dich fast berühren.',
  landmine_squat_and_press:
    'Beug mit dem Stangenende am Brustbein die Knie und nimm den Schwung vom Aufstehen mit in den Druck nach vorn oben.',
  lat_pulldown:
    'Zieh die Stange mit stolzer Brust zum Schlüsselbein und lass sie steigen, bis die Schultern wieder lang sind.',
  lat_pulldown_band: 'Ein Band und ein hoher Haken reichen; zieh die Hände beim Runterziehen auseinander.',
  lat_pulldown_close_grip_cable:
    'Mit dem V-Griff laufen die Ellbogen eng vor dem Körper, und der Latissimus hat einen längeren Weg.',
  lat_pulldown_machine:
    'Die Hebel kennen den Weg; klemm die Oberschenkel unter die Polster und denk an die Ellbogen statt an die Hände.',
  lateral_band_walks: 'Band über die Knie, kleine Schritte zur Seite, und das Band bleibt immer gespannt.',
  lateral_box_jump: 'Steh seitlich zu einer niedrigen Box, spring mit beiden Füßen hinauf und steig drüben hinunter.',
  lateral_leg_raises: 'Heb in Seitenlage das obere Bein, die Ferse ein wenig hinter dir, die Zehen nach vorn.',
  lateral_lunge:
    'Mach einen großen Schritt zur Seite, setz dich über diesen Fuß zurück und drück dich wieder in die Mitte.',
  lateral_raise: 'Heb die Arme seitlich bis Schulterhöhe; die Ellbogen führen, die Hände folgen.',
  lateral_raise_band:
    'Stell dich auf die Bandmitte und heb die Arme leicht vor dem Körper; das mögen Schultern am liebsten.',
  lateral_raise_cable: 'Der untere Zug belastet schon die ersten Grade, die eine Kurzhantel verschenkt.',
  lateral_raise_machine:
    'Drück die Polster mit den Oberarmen hoch und lass die Hände locker; sie haben hier nichts zu tun.',
  lateral_squat:
    'Steh breit mit flachen Füßen, verlagere die Hüfte von einer Seite zur anderen und bleib dazwischen tief.',
  leg_curl: 'Bäuchlings, Polster knapp über den Fersen, und die Hüfte bleibt beim Beugen auf der Bank.',
  leg_extension: 'Streck die Beine ganz, halt eine Sekunde und geh langsamer zurück, als es das Gewicht möchte.',
  leg_press: 'Lass den Schlitten kommen, bis sich das Becken lösen will; kurz davor drückst du wieder weg.',
  leg_press_horizontal_machine:
    'Du drückst dich im Sitzen von der Platte weg: ein freundlicher Einstieg für ungeübte Knie.',
  leg_raise_parallel_bars:
    'Heb im Stütz beide Beine gestreckt bis zur Waagerechten; zieht es im Rücken, beug sie etwas.',
  lock_off: 'Zieh dich hoch und halt mit ganz gebeugtem Arm, während du atmest: die Kraft für weite Züge an der Wand.',
  long_run_session:
    'Ein Lauf ohne Eile, der Geduld und Ausdauer übt; verlängere ihn ab und zu um zehn Minuten, nicht jede Woche.',
  loving_kindness_meditation:
    'Wünsch erst dir Gutes, dann einem lieben Menschen, dann jemandem, den du kaum kennst – in Worten, die für dich stimmen.',
  low_cable_fly_crossovers:
    'Führ die Hände mit den Handflächen nach oben von der Hüfte bis auf Augenhöhe; das hebt die obere Brust.',
  low_row_suspension:
    'Häng dich schräg in die Griffe und zieh die unteren Rippen dazwischen; stell dich steiler hin, wenn es leichter werden soll.',
  lunge:
    'Mach einen Schritt nach vorn, lass das hintere Knie knapp über dem Boden und drück dich über die Ferse zurück.',
  lunge_dumbbell:
    'Mit je einer Hantel in der Hand bleibt der Schwerpunkt tief: die ruhigste Art, Ausfallschritte zu beschweren.',
  lying_knee_raise: 'Zieh in Rückenlage aus gestreckten Beinen die Knie zur Brust, bis das Steißbein abhebt.',
  lying_leg_raise:
    'Senk die gestreckten Beine nur so tief, wie der Rücken unten bleibt; die Hände dürfen unter das Gesäß.',
  lying_neck_curls: 'Der Kopf ragt über das Bankende: Kinn sanft zur Brust nicken und ohne jede Eile zurück.',
  lying_neck_curls_weighted:
    'Fang mit der kleinsten Scheibe auf einem gefalteten Handtuch an der Stirn an; ein Nacken wird in kleinen Schritten stark.',
  lying_neck_extension:
    'Bäuchlings, Kopf über die Bankkante: heb ihn, bis er in Verlängerung der Wirbelsäule steht, nicht höher.',
  lying_neck_extension_weighted:
    'Halt eine leichte Scheibe mit beiden Händen am Hinterkopf und zähl in jede Richtung drei Sekunden.',
  mantra_meditation:
    'Wiederhole still ein Wort oder einen kurzen Satz und kehr dorthin zurück, sobald du merkst, dass es weg ist.',
  meadows_rows_barbell:
    'Steh quer zu einer in der Ecke verankerten Stange, fass das dicke Ende im Obergriff und zieh den Ellbogen nach außen hinten.',
  meditation_session: 'Sitzen, atmen, Gedanken kommen und gehen lassen; drei Minuten zählen so gut wie dreißig.',
  mountain_bike_ride:
    'Waagerechte Pedale, gebeugte Ellbogen und ein weiter Blick bringen dich über die meisten Wurzeln und Steine.',
  mountain_climber:
    'Setz aus der Liegestützposition einen Fuß unter die Brust und wechsle; jedes Knie, das ankommt, zählt.',
  mountain_climbers:
    'Lauf mit den Händen am Boden durch, bis die Zeit um ist, Schultern über den Handgelenken, Hüfte tief.',
  muscle_up: 'Zieh schnell und hoch, bring die Brust über die Stange und drück dich heraus: eine Bewegung, nicht zwei.',
  neck_rotation:
    'Dreh den Kopf so weit, wie du bequem über die Schulter schauen kannst, atme dort aus und wechsle die Seite.',
  neck_side_tilt:
    'Lass das Ohr Richtung Schulter sinken und die andere Schulter schwer werden, ohne mit der Hand zu ziehen.',
  negative_pull_up:
    'Steig oder spring nach oben und lass dir fünf Sekunden für den Weg hinab; so verdienst du dir den ersten ganzen Klimmzug.',
  no_hang_finger_lift:
    'Heb einen beschwerten Griffblock mit den Fingern vom Boden: Fingerkraft genau dosiert, die Füße bleiben unten.',
  nordic_curl:
    'Knie dich mit fixierten Fersen hin, lass dich so langsam wie möglich nach vorn sinken und fang dich mit den Händen ab.',
  oblique_crunch: 'Leg beide Knie zu einer Seite ab und roll den Oberkörper gerade hoch; die obere Flanke arbeitet.',
  one_arm_kettlebell_row:
    'Stütz dich in Schrittstellung mit der freien Hand auf den vorderen Oberschenkel und rudere die Kugel zur Taille.',
  one_arm_push_up:
    'Füße weit auseinander, Hand unters Brustbein, und von der Schulter bis zur Gegenhüfte gegen das Verdrehen halten.',
  open_monitoring_meditation:
    'Ruh ohne festes Ziel der Aufmerksamkeit: Geräusche, Gefühle und Gedanken ziehen vorbei, und du bemerkst sie.',
  open_water_swimming: 'Schau alle paar Züge nach vorn, trag eine helle Kappe oder Boje und schwimm nie allein.',
  overhead_curl_cable: 'Steh mit ausgebreiteten Armen zwischen zwei hohen Zügen und beug beide Hände zu den Ohren.',
  overhead_dumbbell_lunge:
    'Arme über Kopf gestreckt, Rippen unten, kleine sorgfältige Schritte: Hier wird der Rumpf vor den Beinen müde.',
  overhead_plate_raise: 'Führ eine Scheibe von den Oberschenkeln ganz nach oben, bis sie über dem Scheitel steht.',
  overhead_press:
    'Gesäß anspannen, Kinn aus dem Weg nehmen und den Kopf nach vorn bringen, sobald die Stange vorbei ist.',
  overhead_press_smith_machine:
    'Setz dich so, dass die geführte Stange auf beiden Wegen knapp vor der Nase vorbeikommt.',
  overhead_squat:
    'Breiter Griff, Stange über dem Hinterkopf, und beim Senken auseinanderziehen; ein Besenstiel reicht für den Anfang.',
  overhead_triceps_extension_cable:
    'Mit dem Rücken zum Zug, Ellbogen neben den Schläfen, nach vorn oben strecken; das trifft den langen Trizepskopf.',
  partial_glute_bridge_barbell:
    'Bleib im oberen Drittel, wo das Gesäß am stärksten ist, und leg die Stange zwischendurch nicht ab.',
  pause_squat_barbell:
    'Bleib unten zwei volle Sekunden unter Spannung; nichts lehrt eine stabile tiefe Position besser.',
  pendlay_row: 'Jeder Zug beginnt mit ruhender Stange am Boden, der Rücken ist waagerecht, und dann schnell zur Brust.',
  pendulum_squat_machine:
    'Der Sitz schwingt im Bogen, du kommst mit aufrechtem Rücken sehr tief; stell vor dem Beladen den Anschlag ein.',
  physiological_sigh:
    'Atme durch die Nase ein, nimm oben noch einen kleinen Schluck Luft und lass alles langsam durch den Mund hinaus.',
  pike_push_up: 'Hüfte hoch wie ein Zelt, Stirn vor den Händen zum Boden: die Vorstufe zum Handstand-Liegestütz.',
  pilates_session: 'Kleine, genaue Bewegungen, die in der Körpermitte beginnen und vom Atem getragen werden.',
  pinwheel_curl_dumbbell:
    'Führ die Hantel im neutralen Griff quer vor dem Körper zur Brustmitte, links und rechts im Wechsel.',
  pistol_squat:
    'Ein Bein streckst du nach vorn, auf dem anderen geht es ganz hinunter und wieder hoch; die Ferse klebt am Boden.',
  plank:
    'Ellbogen unter die Schultern, Gesäß fest, und Schluss ist, wenn die Hüfte durchhängt – nicht erst, wenn die Uhr es sagt.',
  plank_pushup: 'Steig von den Unterarmen auf die Hände und zurück, und wechsle den Arm, der anfängt.',
  plate_curl: 'Fass eine Scheibe am Rand wie ein Lenkrad und beug sie zur Brust; die Griffkraft trainiert mit.',
  plate_front_raise: 'Lenkradgriff, und hoch, bis du durch das Loch in der Mitte schauen kannst.',
  plate_press:
    'Fass im Liegen eine leichte Scheibe mit beiden Händen fest am Rand und drück sie senkrecht über die Brust, nie über das Gesicht.',
  plate_squeeze_svend_press:
    'Press im Stehen zwei kleine Scheiben zwischen den Handflächen zusammen und schieb sie vom Brustbein nach vorn.',
  power_clean: 'Zieh die Stange so hoch, dass du sie mit nur leicht gebeugten Knien auffangen kannst.',
  power_snatch: 'Vom Boden auf gestreckte Arme, gefangen über der halben Hocke; Tempo zählt mehr als Gewicht.',
  power_yoga: 'Ein zügiger Fluss mit langem Halten: Du schwitzt, und trotzdem gibt der Atem den Takt vor.',
  preacher_curl_barbell: 'Achseln satt auf die Polsterkante, und nicht in die gestreckte Endstellung fallen lassen.',
  preacher_curl_dumbbell:
    'Nimm einen Arm nach dem anderen aufs Polster; hängt die letzte Wiederholung, hilf mit der freien Hand.',
  preacher_curl_machine: 'Hier bleibt der Widerstand bis oben gleich; spann dort an, bevor du die Griffe sinken lässt.',
  press_under:
    'Drück nicht die Stange hoch, sondern dich darunter in die Überkopfkniebeuge: eine Schnelligkeitsübung fürs Reißen.',
  pull_up:
    'Handflächen nach vorn, erst die Schultern tief, dann die Ellbogen zu den Rippen ziehen, bis das Kinn über der Stange ist.',
  pull_up_assisted: 'Knie dich aufs Polster und nimm eine Platte weniger Hilfe, sobald dreimal acht gut klappen.',
  pull_up_band:
    'Die Schlaufe unter dem Fuß hilft unten am meisten – genau dort, wo der Klimmzug am schwersten beginnt.',
  pull_up_weighted: 'Für kleine Lasten reicht eine Hantel zwischen den Füßen; ab zehn Kilo ist ein Gürtel bequemer.',
  pullover_dumbbell:
    'Halt eine Hantel mit beiden Händen und senk sie hinter den Kopf, ohne dass sich die Rippen heben.',
  pullover_machine:
    'Drück die Armpolster im großen Halbkreis nach unten; die Hände sind außen vor, der Latissimus arbeitet fast allein.',
  push_press:
    'Ein kurzes Nachgeben und Strecken der Beine bringt die Stange in Fahrt, die Schultern erledigen den Rest.',
  push_up: 'Hände unter die Schultern, Körper wie ein Brett, und zuerst kommt die Brust zum Boden, nicht die Nase.',
  push_up_close_grip: 'Hände unter der Brust mit einer Handbreit Abstand, die Ellbogen streifen die Rippen.',
  push_up_weighted:
    'Eine Gewichtsweste hält besser als eine Scheibe auf dem Rücken; die legt dir zur Not jemand auf und sichert sie.',
  rack_pull: 'Kreuzheben ab Kniehöhe: starker oberer Rücken und fester Griff, ohne die anstrengende erste Hälfte.',
  rear_delt_reverse_fly_cable:
    'Nimm die Kabel über Kreuz, links mit der rechten Hand und umgekehrt, und öffne die Arme weit.',
  rear_delt_reverse_fly_machine:
    'Setz dich mit der Brust zum Polster und führ die Griffe zurück, bis die Arme auf Schulterlinie sind.',
  rear_kick_machine:
    'Lehn dich auf die Bruststütze und streck erst das eine, dann das andere Bein ruhig aus der Hüfte nach hinten.',
  recumbent_bike:
    'Mit Rückenlehne und Pedalen vor dir sind lange, lockere Einheiten angenehm, auch bei empfindlichem Rücken.',
  renegade_row_dumbbell:
    'Rudere im Liegestütz auf zwei Hanteln eine davon hoch, während die Hüfte so tut, als wäre nichts.',
  reverse_crunch: 'Der Oberkörper ruht, das Becken rollt: Knie zur Brust und noch ein Stück Richtung Decke.',
  reverse_curl_barbell: 'Obergriff, gerade Handgelenke und etwa ein Drittel weniger Gewicht als bei normalen Curls.',
  reverse_curl_cable: 'Handflächen nach unten an die kurze Stange; die Unterarme brennen hier vor dem Bizeps.',
  reverse_curl_dumbbell:
    'Heb mit den Handrücken zur Decke; wer klettert oder Tennis spielt, bekommt so robustere Ellbogen.',
  reverse_fly_single_arm_cable: 'Steh seitlich, greif vor der Brust hinüber zum Griff und öffne den Arm wie eine Tür.',
  reverse_grip_concentration_curl:
    'Gleicher Sitz wie bei normalen Konzentrationscurls, aber Handfläche nach unten: kleine Hantel, kräftiger Unterarm.',
  reverse_grip_lat_pulldown_cable:
    'Fass die Stange schulterbreit mit den Handflächen zu dir und zieh die Ellbogen seitlich am Körper hinab.',
  reverse_grip_triceps_pushdown:
    'Im Untergriff hast du weniger Kraft: Nimm das halbe Gewicht und streck die Arme ganz durch.',
  reverse_hyperextension: 'Der Oberkörper liegt still, die Beine heben sich hinten bis auf Rückenhöhe.',
  reverse_lunge:
    'Nach hinten statt nach vorn: angenehmer fürs Knie, und das Gleichgewicht bleibt über dem vorderen Fuß.',
  reverse_lunge_barbell:
    'Bleib über den Sicherheitsablagen, halt den Blick auf einem Punkt und mach erst alle Wiederholungen einer Seite.',
  reverse_lunge_dumbbell:
    'Lass die Hanteln neben den Beinen hängen und setz den Fuß so weit zurück, bis beide Knie rechtwinklig sind.',
  reverse_plank: 'Hände hinter dir, Bauch nach oben, Hüfte hochschieben: Das öffnet, was langes Sitzen zumacht.',
  reverse_wrist_curl_dumbbell:
    'Unterarm auf den Oberschenkel, Handfläche nach unten, und den Handrücken mit einer sehr kleinen Hantel heben.',
  ring_dip: 'Halt die Ringe eng am Körper und dreh die Handflächen oben leicht nach außen.',
  ring_pull_up: 'Die Hände drehen sich, wie sie mögen; für Ellbogen sind Ringe deshalb die sanfteste Variante.',
  ring_push_up: 'Beruhige erst die Ringe, dann beug die Arme und lass die Brust zwischen den Händen sinken.',
  ring_row: 'Geh mit den Füßen so weit vor, dass zehn gelingen, und zieh die Ringe an die Rippen.',
  road_ride: 'Glatter Asphalt, gleichmäßiger Druck: Fahr die erste Hälfte so, dass die zweite noch Spaß macht.',
  romanian_deadlift:
    'Die Knie bleiben leicht gebeugt, die Stange am Bein, und die Hüfte geht zurück, bis die Beinrückseite straff ist.',
  romanian_deadlift_smith_machine:
    'Stell die Füße knapp hinter die Stangenlinie, damit die Hüfte Platz nach hinten hat.',
  rope_cable_curl: 'Lass die Seilenden beim Hochgehen auseinanderwandern und dreh oben die Handflächen zu dir.',
  rope_straight_arm_pulldown:
    'Beug dich leicht vor und zieh das Seil mit fast gestreckten Armen von Stirnhöhe bis zur Hüfte.',
  row: 'Jeder Zug zum Körper gehört hierher: zuerst das Schulterblatt, dann der Ellbogen, zuletzt die Hand.',
  rowing: 'Setz die Blätter sauber ein, drück aus den Beinen und gleite doppelt so lange, wie du ziehst.',
  rowing_erg: 'Beine, Rücken, Arme – und in umgekehrter Reihenfolge zurück; die meiste Kraft kommt aus den Beinen.',
  running_interval:
    'Lauf die schnellen Abschnitte gleichmäßig statt am Anschlag, damit der letzte so schnell ist wie der erste.',
  running_session: 'Lauf aufrecht mit schnellen, leichten Schritten und so, dass du dich auf das nächste Mal freust.',
  russian_twist_bodyweight:
    'Lehn dich zurück, bis der Bauch anspringt, und dreh die ganze Brust von Seite zu Seite, nicht bloß die Hände.',
  russian_twist_weighted: 'Halt Ball oder Scheibe vor dem Brustbein; je weiter weg, desto schwerer.',
  scapular_pull_up:
    'Häng mit gestreckten Armen und heb dich ein paar Zentimeter, indem du nur die Schulterblätter nach unten ziehst.',
  seal_row_barbell: 'Flach auf einer erhöhten Bank, die Stange darunter: Schummeln ist hier nicht möglich.',
  seal_row_dumbbell: 'Lass die Hanteln unter der hohen Bank hängen und zieh, bis die Hände an der Kante sind.',
  seated_cable_row:
    'Bleib aufrecht, zieh den Griff zum Bauchnabel und streck dich wieder vor, ohne im unteren Rücken rund zu werden.',
  seated_cable_row_bar_grip:
    'Im Obergriff stehen die Ellbogen etwas ab, und mehr vom Zug landet zwischen den Schulterblättern.',
  seated_cable_row_bar_wide_grip:
    'Greif weiter als schulterbreit und zieh zur unteren Brust; hintere Schulter und oberer Rücken führen.',
  seated_calf_raise: 'Mit gebeugten Knien arbeitet der Soleus, die tiefe Wade, die beim Laufen am meisten trägt.',
  seated_chest_flys_cable:
    'Eine Bank mit Lehne zwischen den Zügen hält den Rumpf ruhig; die Hände treffen sich auf Herzhöhe.',
  seated_dip_machine: 'Drück die Griffe bis neben die Hüfte und halt die Schultern weg von den Ohren.',
  seated_incline_hammer_curl_dumbbell:
    'Lehn dich zurück, Daumen nach oben, und beug die Arme, ohne dass die Ellbogen nach vorn kriechen.',
  seated_lateral_raise_dumbbell:
    'Im Sitzen helfen Knie und Hüfte nicht mehr; meist brauchst du das nächstleichtere Paar.',
  seated_leg_curl_machine:
    'Klemm die Oberschenkel fest und zieh die Fersen unter den Sitz; so arbeitet die Beinrückseite aus der Dehnung.',
  seated_overhead_press_barbell:
    'Eine steile Lehne stützt dich; starte von den Ablagen, wenn das Ausheben die Schultern stresst.',
  seated_overhead_press_dumbbell:
    'Hol die Hanteln einzeln von den Oberschenkeln hoch, Füße breit, und drück, ohne dich von der Lehne zu wölben.',
  seated_palms_up_wrist_curl:
    'Leg die Unterarme auf die Oberschenkel, lass das Gewicht in die Finger rollen und schließ Hand und Gelenk wieder.',
  seated_row_machine:
    'Stell das Brustpolster so, dass du die Griffe gerade erreichst, und zieh, ohne dich davon zu lösen.',
  seated_shoulder_press_machine:
    'Der Sitz ist hoch genug, wenn die Griffe neben den Ohren beginnen und nicht dahinter.',
  seated_triceps_press: 'Halt eine Hantel senkrecht mit beiden Händen hinter dem Kopf und streck die Arme zur Decke.',
  seated_wrist_curl_barbell:
    'Handgelenke knapp über die Knie hinaus, leere Stange, und mindestens fünfzehn kleine, ganze Bewegungen.',
  seated_wrist_extension_barbell:
    'Handrücken nach oben, lockerer Griff: Heb die Stange, indem du die Hände zurückbeugst – der Ausgleich zum vielen Greifen.',
  shoulder_blade_squeeze:
    'Dreh die Unterarme nach außen, zieh die Schulterblätter nach hinten unten, halt einen Atemzug und lass los: eine Pause für Schreibtischrücken.',
  shoulder_preparation:
    'Armkreisen, leichte Bandübungen und Schulterblattzüge, bis die Schultern warm und bereit für die Wand sind.',
  shoulder_press_dumbbell:
    'Beginn mit den Hanteln auf Ohrhöhe und führ sie in leichtem Bogen hoch, ohne dass sie oben klirren.',
  shoulder_press_machine_plates:
    'Belade beide Seiten gleich und teste mit halbem Gewicht, denn jeder Hebel fühlt sich anders an.',
  shoulder_roll: 'Hoch zu den Ohren, nach hinten und runter: Mach langsame, große Kreise und lass die Arme baumeln.',
  shoulder_taps:
    'Liegestützposition, Füße auseinander, eine Hand an die Gegenschulter; ein Wasserglas auf dem Rücken sollte stehen bleiben.',
  shrug_barbell: 'Heb die Schultern gerade zu den Ohren, halt kurz und spar dir das Kreisen.',
  shrug_cable: 'Stell dich nah an den unteren Zug und heb die Schultern gegen einen Widerstand, der nie nachlässt.',
  shrug_dumbbell:
    'Mit den Hanteln seitlich zieht der Trapezmuskel in seiner natürlichen Linie; gibt der Griff zuerst auf, nimm Zughilfen.',
  shrug_machine: 'Die Griffe halten die Last gerade; zähl oben eine volle Sekunde und unten noch eine.',
  shrug_smith_machine: 'Häng die Stange auf halber Oberschenkelhöhe ein, dann musst du dich kein einziges Mal bücken.',
  side_bend: 'Lass eine Hand am Bein hinabgleiten und richte dich mit der anderen Flanke wieder auf.',
  side_bend_dumbbell: 'Nur eine Hantel: Mit zweien würden sie sich gegenseitig aufheben.',
  side_lying_lateral_raise:
    'In Seitenlage ist die kleine Hantel gleich am Anfang am schwersten – genau da, wo Seitheben im Stehen leicht ist.',
  side_plank: 'Ellbogen unter die Schulter, Hüfte hoch und lang werden; wenn nötig, bleibt das untere Knie am Boden.',
  single_arm_cable_crossover:
    'Eine Hand kommt über die Körpermitte hinaus, weiter als zwei es könnten; der Rumpf dreht nicht mit.',
  single_arm_cable_row:
    'Lass die Schulter nach vorn kommen und zieh den Ellbogen an der Hüfte vorbei, ohne die Brust zu drehen.',
  single_arm_curl_cable: 'Leg die freie Hand auf den Bizeps: Du merkst sofort, wenn er nicht mehr arbeitet.',
  single_arm_landmine_press_barbell:
    'Drück das Stangenende von der Schulter nach vorn oben; gut, wenn es beim Überkopfdrücken zwickt.',
  single_arm_lat_pulldown: 'Setz dich etwas neben das Kabel und zieh den Ellbogen in die Flanke.',
  single_arm_lateral_raise_cable:
    'Halt dich am Turm fest und lehn dich weg; der andere Arm hebt sich, das Kabel läuft hinter dem Rücken.',
  single_arm_tricep_extension_dumbbell:
    'Oberarm neben das Ohr, Hantel hinter den Nacken, und nur der Ellbogen öffnet sich.',
  single_arm_triceps_pushdown_cable:
    'Nimm den Griff oder einfach die Kugel am Kabelende und streck einen Arm ganz durch.',
  single_leg_extensions: 'Fang mit dem schwächeren Bein an und gib dem stärkeren danach nicht mehr.',
  single_leg_glute_bridge:
    'Ein Fuß drückt, das andere Bein bleibt gestreckt, und beide Beckenseiten steigen gleich hoch.',
  single_leg_hip_thrust: 'Stell den Fuß mittig vor dich und komm hoch, ohne zur freien Seite zu kippen.',
  single_leg_hip_thrust_dumbbell:
    'Leg die Hantel auf die arbeitende Hüfte, dann liegt das Gewicht, wo die Kraft herkommt.',
  single_leg_press_machine: 'Fuß in Linie mit der Hüfte, Knie über dem zweiten Zeh, der andere Fuß sicher am Boden.',
  single_leg_romanian_deadlift_barbell:
    'Die Stange hält deine Schultern gerade; das hintere Bein steigt nur so weit, wie der Oberkörper sinkt.',
  single_leg_romanian_deadlift_dumbbell:
    'Hantel in die Hand gegenüber dem Standbein, Becken parallel zum Boden, und kippen wie eine Waage.',
  single_leg_standing_calf_raise:
    'Fünfundzwanzig ganze auf der Stufe, ein Finger an der Wand: ein gutes Ziel für gesunde Sprunggelenke.',
  single_leg_standing_calf_raise_barbell:
    'Bleib im Rack, tipp bei Wacklern an den Pfosten und nimm das Gleichgewicht als Teil der Übung.',
  single_leg_standing_calf_raise_dumbbell:
    'Trag die Hantel auf der Seite der arbeitenden Wade und halt dich mit der freien Hand fest.',
  single_leg_standing_calf_raise_machine:
    'Schultern unter die Polster, eine Ferse tief senken, und zum Aussteigen wieder beide Füße nehmen.',
  sissy_squat_weighted:
    'Knie nach vorn, Körper zurück, Hüfte gestreckt: hart für die Oberschenkel, also erst ohne Gewicht beherrschen.',
  sit_up: 'Roll dich Wirbel für Wirbel auf, bis du sitzt, und nimm den Rückweg genauso ernst.',
  sit_up_weighted: 'Drück das Gewicht ans Schlüsselbein; hinter dem Kopf würde es nur am Nacken ziehen.',
  skating: 'Lange Schritte zur Seite, Knie gebeugt, Handgelenkschützer an, und lern erst bremsen, dann rasen.',
  ski_erg:
    'Streck dich hoch und lass dich mit dem Rumpf in die Griffe fallen, die Knie geben nach; Arme allein sind schnell müde.',
  ski_touring: 'Schieb die Ski, statt sie zu heben, und lies den Lawinenbericht, bevor du das Haus verlässt.',
  skiing: 'Ein Skitag fordert die Oberschenkel: Wärm dich vor der ersten Abfahrt auf und lass die eine zu viel weg.',
  skullcrusher_barbell: 'Senk die Stange knapp hinter den Kopf statt zur Stirn; die Ellbogen zeigen weiter nach oben.',
  skullcrusher_dumbbell: 'Lass beide Hanteln neben die Ohren sinken, die Daumen zeigen zum Gesicht.',
  sled_pull:
    'Lehn dich in den Gurt und mach kurze Schritte – oder geh rückwärts, wenn die Oberschenkel brennen sollen.',
  sled_push: 'Arme lang, Körper schräg, und jeder Schritt schiebt: harte Arbeit, die kaum Muskelkater hinterlässt.',
  smith_machine_bench_press:
    'Richte die Bank erst mit leerer Stange aus; sie soll von allein auf der unteren Brust landen.',
  snatch:
    'In einem Zug vom Boden über Kopf und in der tiefen Hocke gefangen: Lern es mit wenig Gewicht und lass jemanden zusehen.',
  snowboarding:
    'Lift, Abfahrt und Pausen gehören dazu; müde Beine verkanten, also hör auf, solange es sich gut anfühlt.',
  snowboarding_session:
    'Schau, wohin du willst, Gewicht auf den vorderen Fuß, und lenk aus Knien und Hüfte statt aus den Schultern.',
  snowshoeing: 'Heb die Füße etwas höher, setz sie etwas breiter, und im tiefen Schnee helfen die Stöcke mit.',
  spider_curl_barbell: 'Häng dich über die steile Seite der Bank und spann oben an, wo dieser Curl am schwersten ist.',
  spider_curl_dumbbell: 'Brust an die Lehne, Oberarme ruhig, und die Handflächen drehen sich beim Heben nach oben.',
  spiderman: 'Zieh im Unterarmstütz ein Knie außen herum zum Ellbogen und schau ihm dabei entgegen.',
  spinning: 'Sattel auf Hüfthöhe, genug Widerstand, dass die Beine nicht hüpfen, und Musik, die mitschiebt.',
  split_jerk:
    'Stoß die Stange von den Schultern und lande im Ausfallschritt darunter; erst der vordere Fuß zurück, dann der hintere.',
  split_squat:
    'Die Füße bleiben in einem langen Schritt stehen, und du fährst wie ein Aufzug: gerade runter, gerade hoch.',
  sprints: 'Wenige, kurze, und immer ausgeruht: Geh nach jedem zurück und hör auf, sobald du langsamer wirst.',
  squat_band: 'Band unter die Füße und über die Schultern: unten leicht, oben musst du dich richtig aufrichten.',
  squat_bodyweight:
    'Setz dich, als stünde der Stuhl etwas zu weit hinten, und lass die Arme zum Ausgleich nach vorn kommen.',
  squat_dumbbell: 'Die Hanteln hängen seitlich, und du gehst runter, bis sie neben den Waden sind.',
  squat_machine:
    'Schultern fest unter die Polster, Sicherung lösen und die Fußhöhe suchen, bei der die Fersen stehen bleiben.',
  squat_row: 'Geh mit gestreckten Armen Richtung Zug in die Hocke und rudere beim Aufstehen.',
  squat_smith_machine:
    'Stehen die Füße einen kleinen Schritt vor der Stange, bleibst du aufrechter als mit der freien.',
  squat_suspension:
    'Nimm die Gurte als Geländer, geh tief und entspannt in die Hocke und hilf so viel mit, wie es den Knien guttut.',
  stability_ball_knee_tuck:
    'Schienbeine auf den Ball, Hände auf den Boden: Roll ihn heran und halt ihn, bevor er wegläuft.',
  stair_climber: 'Steh aufrecht, leg nur die Fingerspitzen auf und drück jede Stufe über den ganzen Fuß.',
  stair_machine_floors:
    'Zähl Stockwerke statt Minuten: Zehn sind ein ordentlicher Aufstieg, und der Fahrstuhl ist nie kaputt.',
  stair_machine_steps: 'Such dir einen Rhythmus, den du freihändig hältst, und sieh zu, wie die Stufen mehr werden.',
  stand_up_paddleboarding: 'Füße parallel neben den Griff, Knie locker, Leine ans Bein, und achte auf ablandigen Wind.',
  standing_cable_glute_kickbacks:
    'Manschette ums Fußgelenk, leicht vorbeugen und das Bein nach hinten führen, bis das Gesäß fest ist.',
  standing_calf_raise: 'Vorderfuß auf eine Stufe, Knie gestreckt, Fersen tief, und nicht wippen.',
  standing_calf_raise_barbell:
    'Eine Scheibe unter den Zehen und die Stange im Nacken ersetzen das Gerät; langsam, sonst schwankst du.',
  standing_calf_raise_dumbbell:
    'Lass schwere Hanteln an den Armen hängen und drück dich über die große und die zweite Zehe hoch.',
  standing_calf_raise_machine:
    'Polster auf die Schultern, Körper am Stück; drei Sekunden in der Dehnung bringen mehr als drei Platten extra.',
  standing_calf_raise_smith:
    'Schieb eine Stufe unter die Stange, heb sie mit den Beinen aus und überlass das Gleichgewicht den Schienen.',
  standing_leg_curls: 'Eine Ferse wandert zum Gesäß, das andere Bein steht ruhig mit lockerem Knie.',
  standing_military_press_barbell:
    'Füße eng wie beim Strammstehen, und nur die Schultern arbeiten; der Bauch bleibt fest wie eine Trommel.',
  standing_torso_rotation:
    'Steh aufrecht und dreh die Brust langsam nach links und rechts, die Hüfte bleibt fast ruhig.',
  standing_y_raise_cable:
    'Nimm zwei leichte Kabel von unten über Kreuz und heb die gestreckten Arme zum Y, die Schultern bleiben tief.',
  step_up: 'Ganzer Fuß auf die Box, leicht vorlehnen und aufstehen, ohne dich unten abzudrücken.',
  step_up_bodyweight: 'Eine Treppenstufe genügt; fünf leise Schritte mit einem Bein, dann ist das andere dran.',
  sternum_pull_up_gironda:
    'Lehn dich beim Ziehen weit zurück und berühr die Stange mit dem unteren Brustbein: für Tage, an denen normale Klimmzüge langweilen.',
  straight_arm_lat_pulldown_cable:
    'Arme steif, Stange von Augenhöhe zu den Oberschenkeln: So zieht der Latissimus ganz ohne Bizeps.',
  straight_leg_deadlift: 'Knie fast durchgestreckt, wenig Gewicht, und nur so tief, wie der Rücken lang bleibt.',
  stretching_session: 'Geh in jede Position, bis es angenehm zieht, und bleib dort eine halbe Minute mit ruhigem Atem.',
  suitcase_carry_dumbbell:
    'Eine schwere Hantel in einer Hand will dich zur Seite ziehen; geh ihr zum Trotz ganz aufrecht.',
  sumo_deadlift:
    'Breiter Stand, Zehen nach außen, Hände zwischen die Knie, und die Hüfte nah an die Stange, bevor sie abhebt.',
  sumo_squat:
    'Füße breit, Zehen nach außen, und senkrecht dazwischen setzen; die Innenseiten der Oberschenkel schieben mit.',
  sumo_squat_barbell:
    'Schieb die Knie über die kleinen Zehen nach außen, dann steigt die Stange zwischen zwei starken Säulen.',
  sumo_squat_dumbbell: 'Halt eine Hantel am oberen Ende und lass sie wie ein Lot zwischen den Beinen sinken.',
  sumo_squat_kettlebell: 'Tipp mit der Kugel leicht den Boden an, oder stell dich auf zwei Stufen und geh noch tiefer.',
  superman: 'Heb bäuchlings Arme und Beine nur wenig und mach dich so lang wie möglich; der Blick bleibt am Boden.',
  suspension_chest_fly:
    'Lehn dich in die Gurte und lass die gebeugten Arme kontrolliert aufgehen; steh steiler, bis es sich sicher anfühlt.',
  swim_kick_set:
    'Halt ein Brett oder leg dich ohne auf den Rücken und schlag aus der Hüfte, die Fußgelenke bleiben locker.',
  swim_pull_set: 'Der Pull Buoy hält die Beine oben, und du spürst das Wasser mit Hand und Unterarm.',
  swimming_freestyle:
    'Atme ins Wasser aus, roll dich zum Einatmen zur Seite und streck dich nach vorn, bevor du ziehst.',
  swimming_session:
    'Jeder Stil, jede Mischung: Gleichmäßige Bahnen mit kurzen Pausen trainieren das Herz, und das Wasser trägt dich.',
  t_bar_row: 'Steh mit aufrechter Brust über der Stange und zieh den Griff zum Bauch; kleine Scheiben lassen mehr Weg.',
  tai_chi:
    'Langsame, fließende Formen verlagern das Gewicht von Fuß zu Fuß und üben das Gleichgewicht ohne Anstrengung.',
  tempo_run: 'Zügig, aber beherrscht: Ein paar Worte gehen noch, Plaudern nicht, und am Ende wäre noch etwas drin.',
  thruster_barbell:
    'Frontkniebeuge und Drücken in einem: Die Stange verlässt die Schultern, während die Beine noch schieben.',
  thruster_kettlebell:
    'Die Kugeln liegen auf den Unterarmen, Ellbogen tief: Geh in die Hocke und nimm den Schwung mit über Kopf.',
  toe_touch:
    'Streck in Rückenlage die Beine hoch und greif zu den Zehen, indem du die Schultern hebst, nicht die Arme wirfst.',
  toes_to_bar: 'Drück die Stange mit gestreckten Armen nach unten und klapp dich zusammen, bis die Zehen sie berühren.',
  torso_rotation:
    'Das Becken bleibt fest, der Brustkorb dreht gegen den Widerstand; nutz am Anfang nicht den ganzen Weg.',
  track_intervals:
    'Vierhundert Meter je Runde machen das Tempo ehrlich: gleichmäßige Runden, dazwischen locker traben.',
  trail_run: 'Schau drei Schritte voraus, lauf über Wurzeln kürzere Schritte und rechne in Zeit statt in Tempo.',
  trap_bar_deadlift:
    'Du stehst im Gewicht statt dahinter; das entlastet den Rücken und macht schweres Heben hier am angenehmsten.',
  treadmill: 'Ein Prozent Steigung kommt dem Laufen draußen nahe; schau nach vorn, nicht auf die Füße.',
  triceps_dip:
    'Bleib zwischen den Holmen aufrecht, die Ellbogen zeigen nach hinten; so arbeiten die Arme mehr als die Brust.',
  triceps_dip_assisted: 'Das Kniepolster nimmt dir ein paar Kilo ab; verlang alle zwei Wochen etwas weniger davon.',
  triceps_dip_weighted:
    'Lass die hängende Scheibe vor jeder Wiederholung ruhig werden; pendelt sie, zieht sie dich nach vorn.',
  triceps_extension_barbell:
    'Enger Griff, Stange von hinter dem Kopf nach oben; die Ellbogen sollen nicht auseinanderwandern.',
  triceps_extension_cable:
    'Mit dem Rücken zum Zug auf Kopfhöhe bleiben die Oberarme waagerecht, und nur die Ellbogen strecken sich.',
  triceps_extension_dumbbell:
    'Beide Hände teilen sich eine Hantel über dem Kopf; sie sinkt, bis die Unterarme den Bizeps berühren.',
  triceps_extension_machine: 'Ellbogen aufs Polster, auf Höhe des Gelenks, und strecken, ohne vom Sitz abzuheben.',
  triceps_extension_suspension:
    'Mit dem Rücken zur Befestigung die Stirn zu den Händen senken und den ganzen Körper wieder hochdrücken.',
  triceps_kickback_cable:
    'Vorgebeugt liegt der Oberarm an der Seite, und du ziehst das Kabel zurück, bis der Arm eine Linie ist.',
  triceps_kickback_dumbbell:
    'Schwer sind hier nur die letzten Grade; halt deshalb mit gestrecktem Arm eine Sekunde inne.',
  triceps_pressdown:
    'Der abgewinkelte Griff schont die Handgelenke und erlaubt am meisten Gewicht; lehn dich leicht vor und bleib so.',
  triceps_pushdown: 'Daumen obenauf, Handrücken nach vorn, und keine Schulter schiebt sich über die Stange.',
  triceps_rope_pushdown:
    'Zieh das Seil unten auseinander, als wolltest du es zerreißen; für diese letzten Zentimeter nimmst du es.',
  turkish_get_up:
    'Vom Liegen zum Stehen mit einem Gewicht über dir, in sieben ruhigen Schritten; übe sie mit einem Schuh auf der Faust.',
  upright_row_barbell:
    'Greif schulterbreit und zieh nur bis zur unteren Brust; enger und höher nehmen viele Schultern übel.',
  upright_row_cable: 'Steh dicht am Zug und führ die Stange mit den Ellbogen an der Knopfleiste hoch.',
  upright_row_dumbbell: 'Freie Hände dürfen beim Heben auseinandergehen; so sucht sich die Schulter ihren eigenen Weg.',
  v_up: 'Heb gestreckte Beine und geraden Rücken gleichzeitig und berühr an der Spitze des V die Schienbeine.',
  vertical_traction_machine:
    'Beide Arme ziehen von hoch oben auf fester Bahn; sitz so, dass du dich nach den Griffen strecken musst.',
  waiter_curl_dumbbell:
    'Trag das obere Ende einer senkrechten Hantel wie ein Tablett auf den Handflächen und halt es waagerecht.',
  walking_lunge: 'Geh von einem Ausfallschritt direkt in den nächsten, die Gewichte hängen ruhig an den Seiten.',
  walking_lunge_bodyweight:
    'Durchquere den Raum in langen, tiefen Schritten und streif mit dem hinteren Knie den Boden.',
  walking_lunge_dumbbell: 'Nimm Hanteln, die dein Griff zwanzig Schritte lang trägt, und dreh nach zehn um.',
  walking_lunge_sandbag:
    'Der Sand wandert mit; umarme den Sack oder leg ihn auf eine Schulter und wechsle auf halber Strecke.',
  walking_meditation: 'Geh so langsam, dass du Ferse, Sohle und Zehen nacheinander am Boden spürst.',
  walking_recovery:
    'Ein lockerer Spaziergang am Tag nach dem harten Training bringt das Blut in Bewegung und verlangt nichts.',
  walking_session:
    'Schwing die Arme, schau nach vorn und geh so zügig, dass dir warm wird; eine halbe Stunde tut richtig gut.',
  wall_ball:
    'Geh mit dem Ball unterm Kinn in die Hocke, wirf ihn beim Aufstehen ans Ziel und sink mit dem Fangen in die nächste.',
  wall_sit:
    'Rücken an die Wand, Oberschenkel waagerecht, Hände weg von den Knien, und durch das Brennen hindurchatmen.',
  warm_up: 'Fünf bis zehn Minuten lockere Bewegung und danach eine leichte Fassung dessen, was gleich kommt.',
  weighted_pull_up:
    'Wenige Wiederholungen mit Gewicht am Gurt und lange Pausen: die Zugkraft, die steiles Klettern braucht.',
  wide_elbow_triceps_press_dumbbell:
    'Die Ellbogen zeigen nach außen, die Hanteln tauchen zur Brustmitte, und nur die Unterarme klappen wieder hoch.',
  wide_pull_up: 'Greif eine Handbreit außerhalb der Schultern; noch weiter außen wird nur der Weg kürzer.',
  wrist_roller:
    'Arme vor, die Schnur Hand um Hand aufwickeln und genauso wieder abwickeln, statt sie fallen zu lassen.',
  yin_yoga: 'Wenige Haltungen, viele Kissen, und in jeder drei bis fünf Minuten, bis der Körper loslässt.',
  yoga: 'Haltungen, Atem und am Ende ein paar Minuten Ruhe: Nimm den Stil, der heute zu dir passt.',
  yoga_flow: 'Ein Atemzug, eine Bewegung: Die Haltungen gehen ohne Pause ineinander über.',
  zercher_squat: 'Leg die gepolsterte Stange in die Ellenbeugen und setz dich mit aufrechtem Rücken in die Hocke.',
  zottman_curl_dumbbell:
    'Hoch mit den Handflächen zu dir, oben umdrehen und mit den Handrücken nach oben wieder runter.',
}
