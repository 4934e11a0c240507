/** Heavy-fuel and lubricating-oil purifiers: nameplates and limits. */
export const PUR_DATA = {
  foModel: 'ALFA LAVAL S 977',
  loModel: 'ALFA LAVAL S 815',
  foCapacity: 8300, // L/h
  loCapacity: 7100, // L/h
  dischargeInterval: 1800, // s
  dischargeShot: 8, // s
  buildUp: 20, // s after a start until the backpressure can be judged
  foSludgeFrac: 0.01,
  loSludgeFrac: 0.004,
  foSepMinTemp: 85, // °C
  loSepMinTemp: 80, // °C
  startMinTemp: 80, // °C
  foSetMin: 85, // °C
  foSetMax: 105, // °C
  loSetMin: 78, // °C
  loSetMax: 95, // °C
  foFeedTarget: 98, // °C
  loFeedTarget: 90, // °C
} as const;
