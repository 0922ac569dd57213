/*
 * Builds a column of banners from the enabled rows of the help table and shows or hides it over
 * the map. StartCerateHelpList and ChangeScreenRotation both empty the column and run
 * CreateHelpList, which loads the atlas, places the banners and ends with the list hidden.
 * EnabledHelpList then brings it into view. The routines run on sManager, so it has to be set
 * before these calls.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Help;

/// <summary>The banners over the map that lead to help pages.</summary>
public class QorHelpList : Component
{
    const string AtlasAsset = "P_HelpListAtlas", Table = "helpdata";

    static readonly string[] columns = ["id", "sort", "pict_name", "open_url", "enable_flg"];

    static readonly Vector3 hiddenPlace = new(-5000, 0, 0);

    public MapBase sManager;
    public Template? HelpMenuPrefab;
    public SceneObject Offset, Root;
    public BoxCollider[] HitBlock = [];
    public Panel ClipPanel;
    public DraggablePanel DraggablePanel;
    public Grid? Grid;

    /// <summary>The first banner, and the way to the next.</summary>
    public float StartYPos, YDiff, ZPos = -40;

    readonly List<QorHelpMenu> HelpMenuScrList = [];

    /// <summary>A row of the table.</summary>
    public record struct QorHelpMenuInfo(int Id, int sortId, int text_id, string pictName, string url, int eflg);

    static bool IsUpright => QorSceneManager.IsUpright;

    public void StartCerateHelpList()
    {
        Clear();
        sManager.StartRoutine(CreateHelpList());
    }

    /// <summary>
    /// The list must be emptied along with the objects, because Place counts its entries to
    /// position the next banner.
    /// </summary>
    void Clear()
    {
        foreach (var banner in HelpMenuScrList)
            Destroy(banner.Alive()?.Object);
        HelpMenuScrList.Clear();
    }

    IEnumerator CreateHelpList()
    {
        if (QorPatchManager.Instance is { } patches && HelpMenuPrefab != null)
        {
            yield return patches.StartRoutine(patches.WaitLoadAssetBundleObject(Object, AtlasAsset, false));
            if (patches.GetAssetBundleObject(Object, AtlasAsset) is Atlas atlas)
                foreach (var row in Rows())
                    Place(row, atlas);
            DraggablePanel.CutOut(IsUpright ? new(0, 0, 600, 690) : new(0, 25, 600, 460));
            Grid.Alive()?.Reposition();
        }
        // Reached even when the prefab or atlas is missing, so building ends hidden in each case.
        DisabledHelpList();
    }

    /// <summary>
    /// Empty when the table or one of the checked columns is missing. Rows with enable_flg 0 are
    /// dropped, and rows with equal sort values keep their table order, as OrderBy is stable.
    /// </summary>
    static IEnumerable<QorHelpMenuInfo> Rows()
    {
        if (Tables.GetTableData(Table) is not { } table)
        {
            QorLogManager.Instance?.Log("攻略情報テーブルが参照できません");
            return [];
        }
        if (!columns.All(table.ContainsKey))
            return [];
        return Enumerable.Range(0, table.GetDataCount())
            .Select(i => new QorHelpMenuInfo(table.GetIntFromIndex(i, "id"), table.GetIntFromIndex(i, "sort"), table.GetIntFromIndex(i, "text_id"),
                table.GetStringFromIndex(i, "pict_name") ?? "", table.GetStringFromIndex(i, "open_url") ?? "",
                table.GetIntFromIndex(i, "enable_flg")))
            .Where(row => row.eflg != 0)
            .OrderBy(row => row.sortId);
    }

    void Place(QorHelpMenuInfo row, Atlas atlas)
    {
        var made = Instantiate(HelpMenuPrefab, Offset.Transform)!;
        // A prefab without the component or its sprite is destroyed before it is counted, so it
        // leaves no gap in the column.
        if (made.Get<QorHelpMenu>() is not { BannerSprite: { } picture } banner)
        {
            Log.Error("CreateBanner Not Sprite");
            Destroy(made);
            return;
        }
        // With StartYPos 200 and YDiff -100, for example, the third banner gets 200 + 2 * -100 =
        // 0, or 75 when upright.
        made.Transform.LocalPosition = new(0, StartYPos + HelpMenuScrList.Count * YDiff + (IsUpright ? 75 : 0), ZPos);
        made.Transform.LocalScale = Vector3.One;
        (picture.Atlas, picture.SpriteName) = (atlas, row.pictName);
        // The address goes in before SetMenu, which compares it with the character help's to
        // choose how the new mark is decided.
        banner.OpenURL = row.url;
        banner.SetMenu(row.text_id, row.Id, sManager);
        banner.DragContents.Alive()?.Panel = DraggablePanel;
        HelpMenuScrList.Add(banner);
    }

    public void EnabledHelpList()
    {
        Object.SetActiveTree(true);
        ClipPanel.Enabled = true;
        Root.Transform.LocalPosition = Vector3.Zero;
        sManager.StartRoutine(Show());

        IEnumerator Show()
        {
            // Banners and hit areas are switched on at the end of the frame, after the tree has
            // become active and the root is back in place.
            yield return Wait.FrameEnd;
            foreach (var banner in HelpMenuScrList)
                banner.EnabledEvenstStageList();
            foreach (var area in HitBlock)
                area.Enabled = true;
        }
    }

    public void DisabledHelpList()
    {
        ClipPanel.Enabled = false;
        Root.Transform.LocalPosition = hiddenPlace;
        foreach (var banner in HelpMenuScrList)
            banner.DisabledEvenstStageList();
        foreach (var area in HitBlock)
            area.Enabled = false;
        Object.SetActiveTree(false);
    }

    public void ChangeScreenRotation()
    {
        Clear();
        Offset.Transform.LocalPosition = Vector3.Zero;
        // The first banner has another place now, and would stay partly under the edge.
        DraggablePanel.ResetPosition();
        sManager.StartRoutine(Rebuild());

        IEnumerator Rebuild()
        {
            yield return Wait.PhysicsStep;
            yield return sManager.StartRoutine(CreateHelpList());
            // CreateHelpList has just hidden the list, so it is opened again if the help is still
            // in front once loading is over.
            if (sManager.InFront == STAGE_PHASE.OPEN_HELP)
                EnabledHelpList();
        }
    }
}
