namespace Vantoria.Game.Battle.Units.Records;

/// <summary>One breakable part of a large unit: a unit of its own that hangs on its owner.</summary>
public partial class QorPartsObjectData2
{
    public string? partsAssetName;

    /// <summary>Node of the owner's model that carries it.</summary>
    public Transform? partsAttachTransform;

    public bool invisibleStart;

    /// <summary>The part itself, not its owner.</summary>
    QorBattleController2? parentBattleController;

    public void GetAssetBundleNames(List<string> abnames) => abnames.Add(partsAssetName ?? "");

    public void SetBattleController(QorBattleController2? bc) => parentBattleController = bc;

    public QorBattleController2? GetBattleController() => parentBattleController.Alive();

    public QorAvatar? GetAvatar() => GetBattleController()?.myAvatar.Alive();

    /// <param name="callDeadModeIfParentDead">It dies like a unit; otherwise it only stops hitting and being hit.</param>
    public void Dead(bool callDeadModeIfParentDead)
    {
        // What is seen only in an attack would outlast one that is cut short.
        if (invisibleStart)
            ChangeVisible(false);
        if (!callDeadModeIfParentDead)
        {
            GetAvatar()?.SetColliderLayer((int)Layer.Dead);
        }
        else if (GetBattleController() is { } part)
        {
            part.SetDeadMode();
            part.GoDeadSkill();
        }
    }

    public void SetDisplay(bool sw, bool linkcollider) => GetBattleController()?.SetDisplay(sw, linkcollider);

    public void ChangeVisible(bool sw)
    {
        GetBattleController()?.isInvisible = !sw;
        SetDisplay(sw, true);
    }

    public void SetNowMode(CharaMode mode) => GetBattleController()?.SetNowMode(mode);

    public void SetAlphaAnimation(float alpha, float animeTime, bool no2) => GetAvatar()?.SetAlphaAnimation(alpha, animeTime, no2);

    public void SetColor(string name, Color col, float animeTime) => GetAvatar()?.SetColor(name, col, animeTime);

    public void SetColorPingPong(string name, Color cola, Color colb, float animeTime) => GetAvatar()?.SetColorPingPong(name, cola, colb, animeTime);
}
