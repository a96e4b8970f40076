export class Layer {}
