namespace Vantoria.Game.Battle.Units;

/// <summary>One breakable part of a large unit: a unit of its own that hangs on its owner.</summary>
public partial class QorPartsObjectData2
{
    public string? partsAssetName;

    /// <summary>Node of the owner's model that carries it.</summary>
    public Transform? partsAttachTransform;

    public bool invisibleStart;

    /// <summary>The part itself, not its owner.</summary>
    internal QorBattleController2? parentBattleController;

    public void GetAssetBundleNames(List<string> abnames) => abnames.Add(partsAssetName ?? "");

    public void SetBattleController(QorBattleController2? bc) => parentBattleController = bc;

    public QorBattleController2? GetBattleController() => parentBattleController.Alive();

    public QorAvatar? GetAvatar() => GetBattleController()?.myAvatar.Alive();

    /// <param name="callDeadModeIfParentDead">It dies like a unit; otherwise it only stops hitting and being hit.</param>
    public void Dead(bool callDeadModeIfParentDead) => throw new NotImplementedException();

    public void SetDisplay(bool sw, bool linkcollider) => throw new NotImplementedException();

    public void SetNowMode(CharaMode mode) => throw new NotImplementedException();

    public void SetAlphaAnimation(float alpha, float animeTime, bool no2) => throw new NotImplementedException();

    public void SetColor(string name, Color col, float animeTime) => throw new NotImplementedException();

    public void SetColorPingPong(string name, Color cola, Color colb, float animeTime) => throw new NotImplementedException();
}
