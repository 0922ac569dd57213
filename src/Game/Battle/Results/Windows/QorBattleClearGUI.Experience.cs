/*
 * Counts the experience won for the four worn items and shows beside each counter the rate that
 * raised it. Balls are turned into experience as they are added, and the same counters are read
 * when a retry is offered or drops are multiplied. A rate label is written from its counter's
 * number at that moment, so it has to be set up after the counter is filled; from then on its text
 * decides whether it blinks.
 */
namespace Vantoria.Game.Battle.Results.Windows;

// Experience for the four worn items, and its bonuses.
public partial class QorBattleClearGUI
{
    const int RateText = 2006005;

    public static readonly Color ExpUpLabelColor_DressNPC = new(1, 1, 0, 1);
    public static readonly Color ExpUpLabelColor_Dress = new(1, 1, 1, 1);
    public static readonly Color ExpUpLabelColor_NPC = new(119 / 255f, 1, 221 / 255f, 1);
    public static readonly Color ExpUpLabelColor_Beginner = new(1, 1, 0, 1);

    public QorNumberAnimationGUI WeaponGUI, AccseGUI, DressGUI, GoodsGUI;
    public Label WeaponPow, AccsePow, DressPow, GoodsPow;

    /// <summary>Experience in one ball.</summary>
    internal int stageExp = 1;

    /// <summary>Time at which the rates blink next, and whether they are seen now.</summary>
    float endTime;
    bool updateFlg;

    QorNumberAnimationGUI[] ExpCounters => [WeaponGUI, AccseGUI, DressGUI, GoodsGUI];

    (PrincessDressSubPowType SubType, Label Label, QorNumberAnimationGUI Counter)[] RateLabels =>
    [
        (PrincessDressSubPowType.WEAPON_EXP_BALL_UP, WeaponPow, WeaponGUI), (PrincessDressSubPowType.ACCSE_EXP_BALL_UP, AccsePow, AccseGUI),
        (PrincessDressSubPowType.DRESS_EXP_BALL_UP, DressPow, DressGUI), (PrincessDressSubPowType.GOODS_EXP_BALL_UP, GoodsPow, GoodsGUI),
    ];

    /// <summary>
    /// Three balls at a stageExp of 50 add 150. Other drop types find no counter and add nothing.
    /// </summary>
    public void UpdateExp(DropItemType type, int count) => (type switch
    {
        DropItemType.ExpWeapon => WeaponGUI,
        DropItemType.ExpAcce => AccseGUI,
        DropItemType.ExpPrincess => DressGUI,
        DropItemType.ExpPrincessAcce => GoodsGUI,
        _ => null,
    }).Alive()?.AddNumberAnime1(count * stageExp, true);

    public void ResetExp()
    {
        foreach (var counter in ExpCounters)
            counter.SetNumber(0, true);
    }

    /// <summary>Beside nothing there is no rate.</summary>
    void SetupExpPowLabel(PrincessDressSubPowType subType, Label label, QorNumberAnimationGUI counter)
    {
        // Rates are percentages, and 100 means no bonus: 100 + 50 + 0 makes 150, shown as a factor
        // of one and a half.
        const int usual = 100;
        var (dress, members, beginner) = QorBattleResultSubParam.Rates(subType);
        var percent = dress + members + beginner;
        if (percent <= usual || counter.GetNowNumber() == 0)
        {
            label.Text = "";
            return;
        }
        if (Tables.GetText(RateText) is { Length: > 0 } text)
            label.Text = MissionText.Put(text, (percent * 0.01f).ToString("#.##"));
        // The beginner's bonus outranks the others; a dress counts only above 100, while members
        // count from 1.
        label.Color = beginner > 0 ? ExpUpLabelColor_Beginner
            : dress > usual ? members > 0 ? ExpUpLabelColor_DressNPC : ExpUpLabelColor_Dress
            : ExpUpLabelColor_NPC;
    }

    void BlinkRates()
    {
        if (Time.Now <= endTime)
            return;
        updateFlg = !updateFlg;
        // Counted from now, so a late frame delays the next change instead of causing several in a
        // row.
        endTime = Time.Now + 1;
        foreach (var label in (ReadOnlySpan<Label>)[WeaponPow, AccsePow, DressPow, GoodsPow])
        {
            // Labels without text keep their state; once filled, they join the shared rhythm at
            // the next change.
            if (label.Text.Length > 0)
                label.Object.SetActive(updateFlg);
        }
    }
}
