// Makes one default date formatter purely for its set-up effect, then ends its own thread.
new Intl.DateTimeFormat()
close()
