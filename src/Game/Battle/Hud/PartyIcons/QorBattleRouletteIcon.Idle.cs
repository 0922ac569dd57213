namespace Vantoria.Game.Battle.Hud.PartyIcons;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorBattleRouletteIcon
{
    public void SetCamera(Camera? camera)
    {
        if (camera != null)
            buttonHoldPress.Alive()?.SetCamera(camera);
    }

    static int PrincessIconNo => 0;

    public void SetIconPrincess()
    {
        SetTexture(QorCharaIconList.Instance.Alive()?.GetPrincessIcon());
        nowIconID = PrincessIconNo;
    }

    public int GetLevel() => level;

    public int GetIconID() => nowIconID;
}
