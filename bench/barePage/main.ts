import { createApp, h } from 'vue'

/** The least that a page of this framework can do. */
createApp({ render: () => h('article', 'Porridge') }).mount('#app')
