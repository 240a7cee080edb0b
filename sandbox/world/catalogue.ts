export type Vendor = {id: number; name: string; slug: string; [field: string]: unknown};

export type ProductVariant = {id: number; sku: string; price: string; multiplier: number; quantity: number};

export type Product = {id: number; sku: string; vendorId: number; variant: ProductVariant[]; [field: string]: unknown};

export type Catalogue = {vendors: Vendor[]; products: Product[]};

export const createCatalogue = (): Catalogue => ({vendors: [], products: []});
