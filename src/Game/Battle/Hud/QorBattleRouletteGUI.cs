namespace Vantoria.Game.Battle.Hud;

/// <summary>The wheel on which the player chooses the next shooter.</summary>
public partial class QorBattleRouletteGUI : Component
{
    /// <summary>The id of the chosen unit; 0 for none.</summary>
    internal int selectIconId;

    internal bool isDrawCharacteristic;

    public void Open() => throw new NotImplementedException();

    public void Close() => throw new NotImplementedException();

    public void AddIcon(QorBattleController2 unit) => throw new NotImplementedException();

    public void DelIcon(int id) => throw new NotImplementedException();

    public void AllDelIcon() => throw new NotImplementedException();

    public void SetDying(int id, bool dying) => throw new NotImplementedException();

    public void RotateToCharacter(int id) => throw new NotImplementedException();

    public void CloseMemberCharacteristicGraph() => throw new NotImplementedException();

    /// <summary>What the member is good at, shown during the pull.</summary>
    public void OpenMemberCharacteristicGraph(int id) => throw new NotImplementedException();

    /// <summary>Which attribute beats which.</summary>
    public void OpenAttributeGraph() => throw new NotImplementedException();

    public void CloseAttributeGreaph() => throw new NotImplementedException();

    public bool GetisGraphOpen() => throw new NotImplementedException();
}
