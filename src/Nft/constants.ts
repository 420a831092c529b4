/** What several screens call the game's figures. */
export const nftParamNames = {
  power: { id: 'Nft.constants.nftParamNames.power', defaultMessage: 'Power' },
  energyBars: { id: 'Nft.constants.nftParamNames.energyBars', defaultMessage: 'Energy' },
  powerValue: { id: 'Nft.constants.nftParamNames.powerValue', defaultMessage: '{max}' },
  energyValue: {
    id: 'Nft.constants.nftParamNames.energyValue',
    defaultMessage: '{current}/<w>{max}</w>',
  },
  steps: { id: 'Nft.constants.nftParamNames.steps', defaultMessage: 'steps' },
  totalScore: { id: 'Nft.constants.nftParamNames.totalScore', defaultMessage: 'Total Score' },
  level: { id: 'Nft.constants.nftParamNames.level', defaultMessage: 'Lvl {level}' },
};
