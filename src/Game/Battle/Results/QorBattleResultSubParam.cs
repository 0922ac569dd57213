/*
 * Works out three percentages for one kind of experience, and makes a badge only if one of them is
 * above zero. The badge keeps them as factors, shows their sum as text, and then blinks frame by
 * frame. A buff viewer on the same object reads the factors afterwards, so they must be set before
 * it runs.
 */
namespace Vantoria.Game.Battle.Results;

/// <summary>A blinking badge with the experience rate. Its colour shows the source of the bonus.</summary>
public class QorBattleResultSubParam : Component
{
    public Label? label;
    public Sprite? background;
    public bool isAnime = true;
    public int subParamRateTextID = 2006005;

    /// <summary>Seconds between on and off.</summary>
    public float DrawDelaySec = 0.9f;

    /// <summary>Factors on the value of a ball.</summary>
    internal float subPowParam, dressExpUpRate, npcExpUpRate, npcExpUpRateNpcOnly = 1, beginnerExpUpRate;

    SceneObject? myObject, mask;
    float DrawCnt;
    bool DrawType = true;

    public float DressExpUpRate => dressExpUpRate;

    public float NpcExpUpRate => npcExpUpRate;

    public float NpcExpUpRateNpcOnly => npcExpUpRateNpcOnly;

    public float BeginnerExpUpRate => beginnerExpUpRate;

    public static void InstantiateCreateParam(QorBattleResultCreateSubParam? param)
    {
        if (param == null || param.prefab.Alive() == null)
            return;
        var (dress, members, beginner) = Rates(param.mySubType);
        // The prefab is cloned only when a rate is positive, because the right side of the "or"
        // runs last.
        if (dress <= 0 && members <= 0 && beginner <= 0 || Instantiate(param.prefab, param.parent_trans) is not { } made)
            return;
        (made.Transform.LocalPosition, made.Transform.LocalRotation, made.Transform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        if (made.Get<QorBattleResultSubParam>() is not { } badge)
            return;
        // Set only once a badge exists; after an early return the caller finds the value that was
        // there before.
        param.out_sub_param = badge;
        (badge.myObject, badge.mask) = (made, param.Mask);
        badge.Show(dress, members, beginner);
        made.Get<QorBuffViewer>()?.ShowBuffs();
    }

    /// <summary>Takes percentages.</summary>
    void Show(int dress, int members, int beginner)
    {
        const float percent = 0.01f;
        var total = dress + members + beginner;
        // Percentages are added, not multiplied: a dress of 150 and members of 50 give 200, so a
        // factor of 2. A sum below 1 counts as 100, which leaves the value of a ball as it is.
        subPowParam = (total < 1 ? 100 : total) * percent;
        (dressExpUpRate, beginnerExpUpRate) = (dress * percent, beginner * percent);
        npcExpUpRate = npcExpUpRateNpcOnly = members * percent;
        setActive(true);
        if (label.Alive() is not { } text)
            return;
        // The format drops trailing zeros, so 1.50 is shown as 1.5 and 2.00 as 2.
        text.Text = MissionText.Put(QorDataTableManager.Instance.GetText(subParamRateTextID), subPowParam.ToString("#.##"));
        // The first match wins, and a beginner's bonus hides the other sources. The dress must
        // exceed a factor of 1, the members only 0; if nothing matches, the label keeps its
        // colour.
        if (beginnerExpUpRate > 0)
            text.Color = QorBattleClearGUI.ExpUpLabelColor_Beginner;
        else if (dressExpUpRate > 1)
            text.Color = npcExpUpRate > 0 ? QorBattleClearGUI.ExpUpLabelColor_DressNPC : QorBattleClearGUI.ExpUpLabelColor_Dress;
        else if (npcExpUpRate > 0)
            text.Color = QorBattleClearGUI.ExpUpLabelColor_NPC;
    }

    public void setActive(bool on) => myObject.Alive()?.SetActiveTree(on);

    /// <summary>
    /// Percentages by which the worn dress, the first goods beside it and the accessory, the companions and a first time in the game raise one kind of
    /// experience.
    /// </summary>
    internal static (int Dress, int Members, int Beginner) Rates(PrincessDressSubPowType type)
    {
        // Without character data the player counts as wearing nothing. The beginner's rate does
        // not depend on the type, unlike the other two.
        var (tables, rules, player) = (QorDataTableManager.Instance, QorGenericFunction.Instance, QorUserStatusManager.Instance.CharaInfo);
        return (Raises("mst_princess_datas", player?.princessItemId ?? 0) + Raises("mst_princess_datas", player?.princessAcceItemId[0] ?? 0)
                + Raises("mst_accessory_datas", player?.acceItemId ?? 0),
            QorNpcBuff.FindExpUpBuff((int)type)?.Sum(buff => buff.Value) ?? 0,
            rules.IsBeginnerExpUpBuff() ? rules.GetBeginnerExpUpRate() : 0);

        // An item counts only if it raises the very type asked for; an id of 0 means that nothing
        // is worn.
        int Raises(string table, int worn) =>
            worn > 0 && tables.GetIntFromLabel(table, worn, "sub_pow_type") == (int)type ? tables.GetIntFromLabel(table, worn, "sub_pow_param") : 0;
    }

    protected override void FrameStep()
    {
        // Leaving before the time is counted freezes the blinking in its present phase while the
        // mask is up.
        if (!isAnime || mask.Alive() is { Active: true })
            return;
        DrawCnt += Time.Frame;
        if (DrawCnt < DrawDelaySec)
            return;
        (DrawCnt, DrawType) = (0, !DrawType);
        label.Alive()?.Enabled = DrawType;
        background.Alive()?.Enabled = DrawType;
    }
}
