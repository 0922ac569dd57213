namespace Vantoria.Content.Screens;

/// <summary>Explains a skill. For a dream of the princess there is another card, with two levels.</summary>
internal static class SkillDetailWindow
{
    /// <summary>Depth in front of the calling screen.</summary>
    const float Z = -700;

    /// <summary>Size of a gift of the dream.</summary>
    const float Gift = 48;

    public static Template Template { get; } = Make(nameof(QorSkillDetailDialog), Layer.UI2D);

    /// <summary>Over a skill at work, which has a camera of its own.</summary>
    public static Template OverSkill { get; } = Make("SkillDetailOverSkill", Layer.UI2D_2);

    public static QorSkillDetailDialog Build(SceneObject o)
    {
        var dialog = o.With<QorSkillDetailDialog>();
        var mask = o.Mask("Mask", Z, dialog, nameof(dialog.TapBaseMask));
        (dialog.ma, dialog.MaskButtonMessage) = ([mask], mask.Get<ButtonMessage>()!);
        dialog.UIButtonSound = mask.Object.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.No);

        var words = o.Child("Words").At(0, 0, Z - 20);
        words.Card(Kit.CardWidth, "", card =>
        {
            (dialog.Title, dialog.Text) = (card.Heading, card.Message("Text", "", 9, 22));
            dialog.OKButton = Close(card);
        });
        dialog.pTween = words.WaitsBelow();

        var dream = o.Child("Dream").At(0, 0, Z - 20);
        // Rooms have a bar at the top, which would hide the title of so high a card.
        dream.Child("Below").At(0, -36).Card(Kit.CardWidth, "", card =>
        {
            dialog.SkillTitle = card.Heading;
            (dialog.SkillLv1Text, dialog.ConditionLv1Text) = Level(card, 1);
            (dialog.SkillLv2Text, dialog.ConditionLv2Text) = Level(card, 2);
            card.Text("Brings", ("Among the treasures:", "宝の中に贈り物："), 1, 19, Ink.Soft);
            var gifts = card.Strip("Gifts", Gift);
            (dialog.itemIconSprite1, dialog.itemIconSprite2) = (Place(gifts, 0), Place(gifts, 1));
            (dialog.itemIconSprite3, dialog.itemIconSprite4) = (Place(gifts, 2), Place(gifts, 3));
            dialog.iconAtlas = dialog.itemIconSprite1.Atlas;
            dialog.LeaderText = card.Text("Leader", "", 2, 19, Ink.Soft);
            Close(card);
        });
        dialog.pTween2 = dream.WaitsBelow();
        return dialog;

        SceneObject Close(Card card) => card.Buttons(dialog, ("OK", Look.Go, "OK", nameof(dialog.TapOK)))[0];
    }

    static Template Make(string name, Layer layer) => Author.Template(name, o =>
    {
        Build(o);
        o.SetLayerTree((int)layer);
    });

    static Sprite Place(SceneObject gifts, int number) =>
        gifts.Pic("fr_npc_cannotequip", (number - 1.5f) * (Gift + 22), 0, Gift, Gift, 3, "Gift" + (number + 1));

    static (Label Effect, Label Condition) Level(Card card, int level) =>
        (card.Message("Effect" + level, "", 2, 22), card.Text("Condition" + level, "", 1, 19, Ink.Soft));
}
