export { CarStack } from '@/modules/carRent/CarStack';
