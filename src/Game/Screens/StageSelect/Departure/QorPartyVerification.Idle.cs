namespace Vantoria.Game.Screens.StageSelect.Departure;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorPartyVerification
{
    QorCharacterInfo CreateNewCharaInfo(QorDeckInfo deck, QorCharacterInfo chara, int job) => CreateNewCharaInfo(deck, chara, job, chara.charaLevel);

    public bool GetisMoveList() => isMoveList;
}
