namespace Vantoria.Game.Ui.Icons;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorCharacteristicInfo
{
    public void CreateCharacteristicInfoDefault(int jobID, bool state) =>
        CreateCharacteristicInfo(jobID, 0, isPlayer: state, state: true, isFriend: false, isRanking: false);
}
