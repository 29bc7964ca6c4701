/** Other companies' pages that the connections page links to. */
export const outsidePages = {
  hevyApi: 'https://api.hevyapp.com/docs/',
  claudeConnectors: 'https://claude.ai/settings/connectors',
  guides: {
    chatgpt: 'https://platform.openai.com/docs/guides/developer-mode',
    claude: 'https://support.claude.com/en/articles/11175166',
    gemini: 'https://support.google.com/gemini',
    grok: 'https://docs.x.ai/',
    mistral: 'https://help.mistral.ai/',
    other: 'https://modelcontextprotocol.io/specification/latest/basic/authorization',
  },
} as const
