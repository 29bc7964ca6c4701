export { openableAddress } from '@/foundation/webAddress'
