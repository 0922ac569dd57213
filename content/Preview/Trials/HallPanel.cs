/*
 * Draws the buttons and answers clicks in one pass, keeping nothing of a button between two calls
 * of Draw. Draw first sets the paper and the top edge; then each Heading, Choice and Row draws at
 * that height and moves it down, so the order of the calls is the layout. A clicked button hands
 * its action to the hall's Ask.
 */
using Vantoria.Engine.Ui;

namespace Vantoria.Content.Preview.Trials;

/// <summary>The buttons of the <see cref="TrialHall"/>, beside the battle. Tab hides them.</summary>
internal sealed class HallPanel(TrialHall hall) : OverlayPage
{
    const float Width = 250, Edge = 8, Gap = 4, Line = 28, TextSize = 16;

    static readonly Color chosen = Kit.Rgb(0xFFD54A);

    Paper paper = null!;
    float top;
    int skill;
    bool isHidden;

    public override bool Takes(Vector2 at) => !isHidden && at.X < Width;

    public override void Draw(Paper paper)
    {
        // Read before the early return, so that Tab can also bring the hidden panel back.
        isHidden ^= Input.KeyDown(Key.Tab);
        if (isHidden)
            return;
        (this.paper, top) = (paper, Edge);
        paper.Box(new(0, 0, Width, Screen.Height), Paper.Shade);
        Choice(hall.Unit.Name.En, hall.ChooseUnit);
        Choice(hall.Enemy.Name.En, hall.ChooseEnemy);
        Choice($"{hall.Stage.Id} {hall.Stage.Name.En}", hall.ChooseStage);
        Row(("Begin again", false, hall.BeginAgain));

        Heading("Skills of level");
        Row([.. Enumerable.Range(1, 5).Select(level => (level.ToString(), level == hall.Level, (Action)(() => hall.ChooseLevel(level))))]);
        Row(("Shoot", false, hall.Shoot), ("Tap", false, hall.Tap));
        Row(("Bump", false, hall.Bump), ("Turn", false, hall.Act), ("Pose", false, hall.StandThere));
        if (hall.Skills.Count > 0)
        {
            // A step back may leave the index at -1, and the list may have become shorter: with 5
            // skills -1 gives 4, and with 3 skills an old 8 gives 2.
            skill = (skill + hall.Skills.Count) % hall.Skills.Count;
            var name = hall.Skills[skill];
            // Shows what follows the first colon; without one IndexOf gives -1 and the whole name
            // stays.
            Choice(name[(name.IndexOf(':') + 1)..], step => skill += step);
            Row(("Start it", false, () => hall.Start(name)));
        }

        Heading("Strength");
        Row(("Own weapon", hall.HasOwnWeapon, hall.ChangeWeapon), ($"{hall.Copies} copies", hall.Copies > 0, hall.ChangeCopies));
        // Without a figure the comparison with true gives false, and the button is merely
        // unmarked.
        Row(("Sweets", hall.Figure?.CheckPowerUpSweets() == true, hall.Sweeten),
            ("Box form", hall.Figure is QorVadiroPlayerBattleController { IsSoulGem: true }, hall.Fold));

        Heading("One more");
        Row(("Enemy", false, hall.PutEnemy), ("Friend", false, hall.PutFriend), ("Pet", false, hall.PutPet), ("Dress", false, hall.PutWarden));

        Choice(hall.Gimmick, hall.ChooseGimmick);
        Row(("Put it in", false, hall.PutGimmick), ("Strike it", false, () => hall.Strike(hall.Thing, isLast: false)),
            ("Break it", false, () => hall.Strike(hall.Thing, isLast: true)));

        Does(hall.Unit.Name.En, hall.Figure);
        Does(hall.Enemy.Name.En, hall.Foe);
    }

    void Does(string name, QorBattleController2? unit)
    {
        Heading(name);
        Row(("Strike", false, () => hall.Strike(unit, isLast: false)), ("Fell", false, () => hall.Strike(unit, isLast: true)),
            ("Freeze", false, () => TrialHall.Freeze(unit)));
    }

    void Heading(string text)
    {
        top += Gap;
        paper.Text(Edge, top, text, TextSize, Paper.White);
        top += TextSize * 1.4f;
    }

    /// <summary>A name between two arrows.</summary>
    void Choice(string name, Action<int> step)
    {
        Button(new(Edge, top, Line, Line), "<", false, () => step(-1));
        Button(new(Width - Edge - Line, top, Line, Line), ">", false, () => step(1));
        Write(new(Edge + Line, top, Width - 2 * (Edge + Line), Line), name, Paper.White);
        top += Line + Gap;
    }

    void Row(params ReadOnlySpan<(string Text, bool IsChosen, Action Call)> buttons)
    {
        // The added gap makes up for the one after the last button: three buttons get (250 - 16 +
        // 4) / 3 = 79.3 each, are drawn 75.3 wide, and the last ends at 242, one edge from the
        // right.
        var width = (Width - 2 * Edge + Gap) / buttons.Length;
        for (var i = 0; i < buttons.Length; i++)
            Button(new(Edge + i * width, top, width - Gap, Line), buttons[i].Text, buttons[i].IsChosen, buttons[i].Call);
        top += Line + Gap;
    }

    void Button(Rect area, string text, bool isChosen, Action call)
    {
        paper.Box(area, isChosen ? chosen : Paper.Key);
        Write(area, text, Paper.Ink);
        if (paper.IsClicked(area))
            hall.Ask(call);
    }

    void Write(Rect area, string text, Color color)
    {
        var size = Font.BuiltIn.PrintedSize(text, colorCodes: false);
        // The size was measured for text of size 1, so it divides straight into the room: a name
        // 12 wide in an area of 178 gets 174 / 12 = 14.5, a short one stays at 16.
        var fitting = MathF.Min(TextSize, (area.Width - Gap) / size.X);
        size *= fitting;
        paper.Text(area.X + (area.Width - size.X) / 2, area.Y + (area.Height - size.Y) / 2, text, fitting, color);
    }
}
