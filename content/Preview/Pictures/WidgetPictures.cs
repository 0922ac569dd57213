/*
 * Builds the shared windows as templates for the gallery, each already open. Each template method
 * lets the window's own builder make the parts, fills in sample texts where the window needs them,
 * and adds an OpenedWindow that is given the objects and tweens to be shown. Help and Skill take
 * the longest text there is, which shows whether it fits. All builds fresh templates at each call.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Managers;
using Vantoria.Content.Screens;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>The windows that several screens share, open and filled.</summary>
internal static class WidgetPictures
{
    public static IEnumerable<Template> All() => [Help(), Skill(), Dream(), Sort(), MemberSort(), Reel(), Member()];

    static Template Help() => Author.Template("HelpPages", o =>
    {
        var help = HelpWindow.Build(o.Child("Viewer"));
        // Not the material of the viewer that the other screens of the gallery have.
        help.ImageMaterial.SharedMaterial = new(help.ImageMaterial.SharedMaterial!)
            { Name = "help_shown", MainTexture = HelpPictures.Texture(HelpPicture.Kick) };
        // The longest page, as the game wraps it.
        help.Text.Text = Helps.All.SelectMany(all => all.Pages).Select(page => page.Text.In(ScreenText.Language)).MaxBy(text => text.Length)!;
        help.PageNum.Text = "1/3";
        o.With<OpenedWindow>(open => (open.Shown, open.Pops) = ([help.Object], [help.tScale]));
    });

    static Template Skill() => Author.Template("Skill", o =>
    {
        var dialog = SkillDetailWindow.Build(o);
        // No description is longer, with all that the window tells.
        var (who, text) = World.Units.All.Select(unit => (unit, Text: Told(unit))).MaxBy(told => told.Text.In(ScreenText.Language).Length);
        // The unit with the longest told text in the current language, so another language may
        // bring up another skill; of equal ones the first wins.
        dialog.Title.Text = who.Skill.In(ScreenText.Language);
        dialog.Text.Text = text.In(ScreenText.Language);
        // The builder makes both dialogs; this hides the second, and Dream hides the first
        // instead.
        dialog.pTween2!.Object.Off();
        o.With<OpenedWindow>(open => open.Slides = [dialog.pTween]);
    });

    static Words Told(UnitDef unit)
    {
        List<Words> lines = [unit.SkillNote, Skills.LevelWords.Of(unit)];
        if (unit.OwnWeapon is { } own)
            lines.Insert(1, Words.Around(TextBook.NameAndNote, own, OwnWeapons.NoteOf(unit)));
        // Joins two at a time: note and weapon, then that and the level, with a line break
        // between. The list has at least two entries, so Aggregate never meets an empty one.
        return lines.Aggregate((first, next) => Words.Around(("{0}\n{1}", "{0}\n{1}"), first, next));
    }

    static Template Dream() => Author.Template("Dream", o =>
    {
        var dialog = SkillDetailWindow.Build(o);
        dialog.pTween.Object.Off();
        o.With<OpenedWindow>(open => open.Slides = [dialog.pTween2!]);
    });

    /// <summary>Shows the filters for dresses, which have the most.</summary>
    static Template Sort() => Author.Template("Sort", o =>
    {
        var sort = SortWindow.Build(o);
        foreach (var other in (ReadOnlySpan<SceneObject>)[sort.AccseRoot, sort.GoodsRoot, sort.TypeGeneralButton])
            other.SetActive(false);
        // In the order of SortButtonLabel, which needs at least these four. The first has the
        // arrow, and its button alone gets another sprite below.
        ScreenText[] keys = [("Rarity ▼", "めずらしさ ▼"), ("Power", "強さ"), ("Points added", "増えるポイント"), ("Owned", "所持")];
        for (var key = 0; key < keys.Length; key++)
            Say(sort.SortButtonLabel[key], keys[key]);
        sort.SortButton[0].SpriteName = "omakase_sentaku";
        Say(sort.UpgrageStateLabel, 2018504);
        Say(sort.OptionLabel, 2018507);
        o.With<OpenedWindow>(open => (open.Shown, open.Slides) = ([sort.RootObject[0]], [sort.pTween[0]]));
    });

    static Template MemberSort() => Author.Template("MemberSort", o =>
    {
        var sort = MemberSortWindow.Build(o);
        o.With<OpenedWindow>(open => open.Slides = [sort.pTween]);
    });

    static Template Reel() => Author.Template("Reel", o =>
    {
        var reel = ReelWindow.Build(o);
        Say(reel.Title!, ("How many, up to 12?", "いくつ？（12まで）"));
        foreach (var drum in reel.ReelScr)
        {
            // A whole multiple of NumberSize moves the list by complete entries, here three, and
            // leaves none half way.
            drum.ListOffset.At(0, 3 * drum.NumberSize);
            foreach (var blank in drum.Decoration)
                blank.Object.Off();
        }
        o.With<OpenedWindow>(open => open.Slides = [reel.DramReelTweeen]);
    });

    static Template Member() => Author.Template("Member", o =>
    {
        o.With<QorMaskManager>();
        var panel = MemberPanel.Build(o);
        Say(panel.Name, ("Bracken", "ブラッケン"));
        Say(panel.JobTitle, ("Shield carver", "盾彫り"));
        Say(panel.SKillName, ("Oak Shield", "樫の盾"));
        panel.Level.Text = "24";
        panel.Atk.Text = "143";
        panel.HP.Text = "820";
        panel.SkillLV.Text = "Lv3";
        for (var i = 0; i < 2; i++)
        {
            // Trait0 stands at 0 and Trait1 one InRow beside it.
            var trait = panel.CharacteristicInfoRoot.Child("Trait" + i, TraitParts.Fill).At(TraitParts.InRow * i, 0).Get<QorCharacteristicIcon>()!;
            Say(trait.Text, i == 0 ? ("Thick skin", "がんじょう") : ("Green wood", "木"));
        }
        o.With<OpenedWindow>(open => open.Slides = [panel.tweenPreview, panel.tweenPreviewBackButton]);
    });

    /// <summary>
    /// Accepts a pair of English and Japanese or a number, since both convert to ScreenText. The
    /// label gets a plain string, so a language chosen later does not change a template already
    /// built.
    /// </summary>
    static void Say(Label label, ScreenText text) => label.Text = text.ToString();
}
