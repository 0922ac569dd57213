namespace Vantoria.Game.Battle.Hud;

/// <summary>Lists the party's bonuses in the pause menu.</summary>
public partial class QorBattlePauseBanner : Component
{
    /// <summary>The window through which the rows are seen.</summary>
    public DraggablePanel? listPanel;

    /// <summary>Distance from one row to the next, in design units.</summary>
    public float intervalHeight = 50;

    /// <summary>Below the card of missions, which makes room where attributes are shown beside it.</summary>
    public Vector3 place, placeBesideAttributes;

    internal readonly List<QorBattleBuffInfo> BuffList = [];

    readonly List<SceneObject> rows = [];

    static QorBattleBuffInfoMenuPoolManager? Pool => QorBattleBuffInfoMenuPoolManager.Instance.Alive();

    /// <summary>Called at the start of a battle, and whenever the members' bonuses have changed.</summary>
    public void Init()
    {
        Recycle();
        CreateBuffListData();
        foreach (var entry in BuffList)
            AddRow(entry);
        listPanel.Alive()?.ResetPosition();
    }

    public void Active(bool sw)
    {
        Transform.LocalPosition = QorBattleManager.HasAttributes ? placeBesideAttributes : place;
        Object.SetActive(sw);
    }

    public void Recycle()
    {
        foreach (var row in rows)
            Pool?.RecycleBattleBuffInfoMenu(row);
        rows.Clear();
    }

    void AddRow(QorBattleBuffInfo entry)
    {
        if (listPanel == null || Pool?.CreateBattleBuffInfoMenu() is not { } row)
            return;
        row.Transform.SetParent(listPanel.Transform, keepWorld: false);
        row.Transform.LocalPosition = new(0, -intervalHeight * rows.Count, 0);
        row.Get<QorBattleBuffInfoMenu>().Alive()?.SetBuff(entry);
        rows.Add(row);
    }
}
