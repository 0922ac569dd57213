/*
 * Shows the counting window with fixed numbers, without touching a real bag or purse. AddTo
 * furnishes the card and keeps its three displays in fields, which Tell then updates from the
 * chosen count. Confirm only closes the dialog, so nothing is spent.
 */
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using Vantoria.Game.Ui.Rooms;

namespace Vantoria.Content.Preview.Rooms;

/// <summary>How many whetstones go into a weapon, as an example of the window that asks.</summary>
internal sealed class StoneCount : CountWindow
{
    const int Owned = 9, Needed = 7;

    /// <summary>
    /// Three stones give 143 + 33 = 176 attack for 660 coins. Six cost 1,320, and seven cost 1,540,
    /// more than the gold here.
    /// </summary>
    const int Attack = 143, AttackOfStone = 11, Price = 220, Gold = 1400;

    /// <summary>
    /// Shares of the full bar. Six stones bring it to .94 and seven past 1, which is why Needed is
    /// 7.
    /// </summary>
    const float In = .34f, InStone = .1f;

    /// <summary>
    /// These three stay null until the callback in AddTo has run, and Tell relies on them.
    /// </summary>
    public ValueChange Change = null!;
    public GrowthGauge Growth = null!;
    public PriceTotal Total = null!;

    public static StoneCount AddTo(SceneObject o) => o.Counts<StoneCount>("Count", ("How many?", "いくつ使う？"), ("Use them", "使う"), (count, card) =>
    {
        var stone = card.Strip("Stone", 96);
        stone.Owned(Items.BigStone, 48 - card.Inner / 2, 0, 92);
        stone.Text("Name", ("River whetstone", "川の砥石"), 110 - card.Inner / 2, 24, 26, width: 250, pivot: Pivot.Left);
        stone.Text("Have", ("9 in the bag", "9個持っている"), card.Inner / 2, 24, 20, Ink.Soft, 130, pivot: Pivot.Right);
        count.Change = stone.Change("Attack", ("Attack", "攻撃"), 55, -18, card.Inner - 110, Attack, Attack);
        count.Growth = card.Strip("Growth", 28).Growth("Growth", 0, 0, card.Inner, 0xFF9A3A, In, 0);
        count.Total = card.Total("Price", ("It costs", "費用"), "ic_coin");
    });

    protected internal override void StartStep()
    {
        Open(3, Needed, Owned);
        // Pictures are taken before it would have come in.
        DialogTween.Factor = 1;
    }

    protected override void Tell(int count)
    {
        // Counted from the base each time, not from the last display, so going up and down leaves
        // no remainder.
        Change.Show(Attack, Attack + AttackOfStone * count);
        Growth.Show(In, InStone * count);
        Total.Show(Price * count, Gold);
    }

    protected override void Confirm(int count) => CloseDialog();
}
