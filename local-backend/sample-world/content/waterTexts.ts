/** By kind of water, for those of which nothing more is known. */
export const WATER_TEXTS = {
  pond: 'Baltă privată cu crap, caras și amur. Accesul se face pe bază de rezervare, iar capturile se eliberează.',
  river:
    'Râu cu maluri accesibile și pește de apă curgătoare. Verificați permisul și perioada de prohibiție înainte de partidă.',
  mountainLake:
    'Lac de munte cu apă rece și limpede. Vremea se schimbă repede: luați haine groase și plecați devreme.',
  coastalLake: 'Apă întinsă lângă mare, bătută de vânt. Cu barca, ieșiți numai pe vreme liniștită.',
  lake: 'Lac cu maluri largi și stuf pe margini. Se pescuiește cu permis, de pe mal sau din barcă.',
} as const;
