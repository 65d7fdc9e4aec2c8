import { SpeciesService } from './SpeciesService';

export class SpeciesTask extends SpeciesService {}
