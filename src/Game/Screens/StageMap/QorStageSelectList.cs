namespace Vantoria.Game.Screens.StageMap;

/// <summary>Lists the stages of one kind.</summary>
[StillToCome]
public class QorStageSelectList : Component
{
    public PositionTween? Tween;

    public enum STAGE_TYPE
    {
        NONE = 0,
        WEAK = 1,
        LIMIT = 2,
        PREVIEW = 3,
        MVPBOSS = 4,
        CASINO = 5,
        CHALLENGE = 6,
        GROUP = 7,
        CANDYCASTLE = 8,
        TRUEKAKUSEI = 9,
        COINDUNGEON = 10,
        GROUPEXPANSION = 11,
        GROUPREVISION = 12,
    }

    public void EnabledStageList() { }

    public void SetUp(STAGE_TYPE stagetype) { }

    public void CloseSelectStageList() { }
}
