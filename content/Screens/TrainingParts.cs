using Vantoria.Content.Hud;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens;

/// <summary>Details of a companion in training, for all rooms that show them.</summary>
internal static class TrainingParts
{
    /// <summary>He hops on the rug when he has climbed.</summary>
    public static void Hopping(this Room room, TrainingScreen screen)
    {
        var place = room.Stage.Child("Hops");
        (screen.Hops, screen.Figure) = (place.With<FigureHops>(), (room with { Stage = place }).Figure());
    }

    /// <summary>The companion's name, the values after the training, and the skill.</summary>
    /// <param name="middle">Centre of the column, relative to that of the card.</param>
    /// <param name="values">Positions of the strips, as for <see cref="Room.Strip"/>.</param>
    /// <param name="skill">Position of the skill's strip.</param>
    public static void Who(this Room page, TrainingFrame frame, float middle, float width, (float Lying, float Upright) values,
        (float Lying, float Upright) skill)
    {
        frame.Swipe = page.Desk.Child("Swipe").At(0, 0, 3).With<CardSwipe>();
        frame.Swipe.Object.With<BoxCollider>(area => area.Size = new(Room.Inner, Room.CardLying, 1));

        var (left, right) = (middle - width / 2, middle + width / 2);
        var head = page.Strip("Head", 42);
        head.Sheet("tray", middle, 0, width, 72, -6);
        frame.ArrowL = head.ThumbButton("ArrowL", Look.Blue, "◀", left + 26, 0, 42, frame, nameof(frame.ArrowButtonTap), 50);
        frame.ArrowR = head.ThumbButton("ArrowR", Look.Blue, "▶", right - 26, 0, 42, frame, nameof(frame.ArrowButtonTap), 50);
        var words = head.Child("Words");
        (frame.Words, frame.ArrowWidth) = (words.Transform, 44);
        frame.MemberName = words.Text("Name", "", left + 58, 13, 28, width: 250, pivot: Pivot.Left);
        frame.JobTitle = words.Text("Trade", "", left + 58, -16, 19, Ink.Soft, 250, pivot: Pivot.Left);
        frame.zBG = head.Piece("zicon_m_00", right - 74, 0, 38, 38, 4, "Attribute");

        var numbers = page.Strip("Values", values.Lying, values.Upright);
        const float why = 48;
        frame.Atk = numbers.Change("Attack", ("Attack", "攻撃"), middle - why / 2, 16, width - why - 12, 0);
        frame.HP = numbers.Change("Health", ("HP", "HP"), middle - why / 2, -18, width - why - 12, 0);
        numbers.ThumbButton("Why", Look.Blue, "?", right - 22, 0, 44, frame, nameof(frame.ShowStatusPopupWindow), wider: 8);

        var shown = page.Strip("Skill", skill.Lying, skill.Upright);
        shown.Sheet("tray", middle, 0, width, 62, -6).Stretches(width, Room.ThumbHeight + 10);
        frame.SkillIcon = shown.Pic("", left + 34, 0, 50, 50, name: "Sign");
        frame.SkillLabel = shown.Text("Name", "", left + 68, 11, 21, width: 220, pivot: Pivot.Left);
        frame.SkillLV = shown.Text("Level", "", left + 68, -14, 18, Ink.Soft, 220, pivot: Pivot.Left);
        frame.Skill = shown.Child("Show").With<SkillButton>(button => button.Demonstration = SkillShowWindow.Template);
        frame.Skill.Object.ThumbButton("Button", Look.Blue, ("Show", "見る"), right - 62, 0, 108, frame.Skill, nameof(frame.Skill.TapSkillPreview), 48);
    }

    /// <summary>The orange button with the price of the chosen levels; there is room for another button beside it.</summary>
    public static SceneObject Price(this Room page, TrainingFrame frame)
    {
        var foot = page.Footer();
        frame.BuyButton = foot.Pay("Train", Look.Go, ("Level up", "レベルを上げる"), 125, 0, 270, "ic_coin", 1, 1, frame, nameof(frame.ButtonTap));
        frame.CostOffPopUp = foot.CostOff(214, 40);
        return foot;
    }

    public static RaisedMessage Raised(this SceneObject front)
    {
        var o = front.Child("Raised");
        var message = o.With<RaisedMessage>();
        message.Card(o, ("Well done!", "やったね！"), nameof(message.TapOK), card =>
        {
            message.LVUPLabel = card.Message("News", "", 4, 25);
            card.Buttons(message, ("OK", Look.Go, "OK", nameof(message.TapOK)));
        });
        return message;
    }
}
