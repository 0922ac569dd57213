/*
 * Lays out the strips that tell about a player, a trade, worn items and a pet, and stores each
 * label, bar and icon in the status component that fills it later. Who and Trade write into a
 * PlayerStatus the caller owns, while Worn and Pet make their own component and return it. Hook is
 * Worn with a tap, a sound and an arrow added. Places are counted from the edges of the room, with
 * x = 0 in the middle.
 */
using Vantoria.Content.Hud;
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Equipment.Lists;
using Vantoria.Game.Screens.Equipment.Status;
using Vantoria.Game.Screens.Pets;

namespace Vantoria.Content.Screens;

/// <summary>Parts of all cards about a player: the player's own in the dressing loft and at home, and those of others.</summary>
internal static class PlayerParts
{
    /// <summary>
    /// Left + n is n in from the left edge, and -Left - n is n in from the right edge.
    /// </summary>
    const float Left = -Room.Inner / 2;

    /// <summary>Face, name and strength, at the top. There is room for a button on the right.</summary>
    public static SceneObject Who(this Room page, PlayerStatus player)
    {
        var head = page.Strip("Who", 50);
        head.Sheet("tray", 0, 0, Room.Inner, 88, -6);
        player.Icon = head.Child("Face").At(Left + 48, 0).Portrait(78).Signed(78);
        player.PlayerName = head.Text("Name", "", Left + 100, 22, 26, width: 210, pivot: Pivot.Left);
        player.Title = head.Text("Title", "", Left + 100, -4, 18, Ink.Soft, 210, pivot: Pivot.Left);
        // The bar is placed by its middle: 200 wide around Left + 200 it runs from Left + 100, in
        // line with the name, to Left + 300, and the numbers follow at Left + 310.
        player.EXPBar = head.Growth("Learned", Left + 100 + 100, -28, 200, 0x5BC466, 0, 0, 18);
        player.Exp = head.Text("Numbers", "", Left + 310, -28, 17, Ink.Soft, 150, pivot: Pivot.Left);
        (player.Atk, player.HP) = (Value("Attack", ("Attack", "攻撃"), 24), Value("Health", "HP", -6));
        return head;

        // Makes a caption and its number on one line but returns just the number, since the
        // caption does not change afterwards. Numbers are right-aligned so that their last digits
        // stand under each other.
        Label Value(string name, ScreenText caption, float y)
        {
            head.Text(name + "Caption", caption, 52, y, 19, Ink.Soft, 70, pivot: Pivot.Left);
            return head.Text(name, "", -Left - 56, y, 24, width: 90, pivot: Pivot.Right);
        }
    }

    /// <summary>The skill of the trade, with room for a button on the right, and its traits below.</summary>
    public static SceneObject Trade(this Room page, PlayerStatus player, float lying, float upright)
    {
        var skill = page.Strip("Skill", lying, upright);
        skill.Sheet("tray", 0, 0, Room.Inner, 64, -6);
        player.SkillIcon = skill.Pic("", Left + 50, 0, 52, 52, name: "Picture");
        player.SkillName = skill.Text("Name", "", Left + 104, 10, 23, width: 230, pivot: Pivot.Left);
        player.SkillLevel = skill.Text("Level", "", Left + 104, -15, 18, Ink.Soft, 100, pivot: Pivot.Left);
        // The list starts one column to the left of the middle, so the -176 here and the 176 of
        // trXInterval belong together. The strip keeps its own distance below the skill: 64 on a
        // lying page, 70 on an upright one.
        player.CharacteristicInfo = page.Strip("Traits", lying + 64, upright + 70).Child("List").At(-176, 0)
            .With<QorCharacteristicInfo>(list => (list.trXInterval, list.trYInterval) = (176, -46));
        return skill;
    }

    /// <summary>The sign of a trade's attribute, on pages with its weapons.</summary>
    public static QorZokuseiPlate Attribute(this SceneObject o, float x) =>
        o.Child("Attribute").At(x, 0).With<QorZokuseiPlate>(plate => plate.BG = plate.Object.Piece("zicon_m_00", 0, 0, 34, 34, 4, "Sign"));

    /// <summary>A hook with a worn item; a tap opens the list of items for it.</summary>
    public static T Hook<T>(this Room page, string name, Component target, string call, float lying, float upright, int lines, float height = 84)
        where T : WornThing
    {
        // The whole hook takes the tap, not just the arrow. The call is a method name looked up on
        // target, so pass it with nameof to keep it right through a rename.
        var worn = page.Worn<T>(name, lying, upright, lines, height);
        var o = worn.Object;
        o.Touch(Room.Inner, height, target, call);
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        o.Bit("step", -Left - 24, 0, 26, 20, 2, "More");
        return worn;
    }

    /// <summary>Something that is worn hangs on its hook.</summary>
    public static T Worn<T>(this Room page, string name, float lying, float upright, int lines, float height = 84) where T : WornThing
    {
        // Parts hang from the top edge, so a taller hook grows downwards. With height 84, top is
        // 42: the peg sits at 36, the name at 22, and icon and first fact at -4.
        var (o, top) = (page.Strip(name, lying, upright), height / 2);
        // The finest dress has five things to tell, and they lie closer.
        var (pitch, size) = lines > 4 ? (19, 17) : (23, 18);
        o.Sheet("tray", 0, 0, Room.Inner, height, -6);
        o.Bit("hook", Left + 30, top - 6, 26, 30, 6, "Peg");
        return o.With<T>(worn =>
        {
            worn.Icon = o.Child("Icon").At(Left + 50, top - 46).Scaled(.74f, .74f).With<IconPlace>();
            // Shares its place with Icon, so the two are meant for different states of the hook.
            worn.NonAccseIcon = o.Bit("tray", Left + 50, top - 46, 60, 60, 1, "Free");
            // Begins 104 from the left and ends 46 before the right edge, which keeps it clear of
            // the arrow Hook adds, whose left side is 37 from that edge.
            worn.ItemName = o.Text("Name", "", Left + 104, top - 20, 24, width: Room.Inner - 150, pivot: Pivot.Left);
            var facts = o.Child("Facts").At(Left + 104, top - 46);
            // Line i lies pitch * i below the first, and the last must stay above the bottom edge.
            // Two lines end 15 above it at the usual height of 84; five lines reach 122 below the
            // top, so the caller must give more height.
            worn.Param = facts.With<QorMixedCheckItemParam>(param => param.Lines =
                [.. Enumerable.Range(0, lines)
                    .Select(i => facts.Text("Line" + i, "", 0, -pitch * i, size, Ink.Soft, Room.Inner - 150, pivot: Pivot.Left))]);
        });
    }

    /// <summary>Everything about a pet, or that there is none.</summary>
    public static QorPetStatus Pet(this Room page)
    {
        var pet = page.Desk.With<QorPetStatus>();
        // The copy of the page has Pet as its desk, so the strips made from it hang below pet.Pet
        // and can be shown or hidden as one. The page itself is unchanged, and Nobody goes on its
        // desk beside Pet.
        var some = page with { Desk = pet.Pet = page.Desk.Child("Pet") };
        var head = some.Strip("Who", 66);
        head.Sheet("tray", 0, 0, Room.Inner, 120, -6);
        pet.Icon = head.Child("Icon").At(Left + 60, 0).With<IconPlace>();
        pet.PetName = head.Text("Name", "", Left + 122, 34, 27, width: 270, pivot: Pivot.Left);
        pet.TypeLAbel = head.Text("Kind", "", -Left - 16, 34, 18, Ink.Soft, 150, pivot: Pivot.Right);
        pet.PetLevel = head.Text("Level", "", Left + 122, 4, 20, Ink.Soft, 110, pivot: Pivot.Left);
        pet.EXPBar = head.Growth("Eaten", 60, 4, 170, 0xE8A23C, 0, 0, 20);
        pet.Exp = head.Text("Numbers", "", -Left - 16, 4, 18, Ink.Soft, 96, pivot: Pivot.Right);
        head.Text("AttackCaption", ("Attack", "攻撃"), Left + 122, -30, 19, Ink.Soft, 80, pivot: Pivot.Left);
        pet.AtkLabel = head.Text("Attack", "", Left + 270, -30, 23, width: 80, pivot: Pivot.Right);
        head.Text("HealthCaption", "HP", Left + 300, -30, 19, Ink.Soft, 60, pivot: Pivot.Left);
        pet.HPLabel = head.Text("Health", "", Left + 426, -30, 23, width: 80, pivot: Pivot.Right);

        // The strip is placed by its middle: the first sheet covers 6 to 126 and this one 134 to
        // 302 on a lying page, 8 apart.
        var skill = some.Strip("Skill", 218, 236);
        skill.Sheet("tray", 0, 0, Room.Inner, 168, -6);
        pet.PetSkillIcon = skill.Pic("", Left + 60, 38, 64, 64, name: "Picture");
        pet.PetSkillName = skill.Text("Name", "", Left + 122, 56, 25, width: 250, pivot: Pivot.Left);
        pet.PetSkillLevel = skill.Text("Level", "", -Left - 16, 56, 19, Ink.Soft, 90, pivot: Pivot.Right);
        pet.PetSkillAdd = skill.Text("Effect", "", Left + 122, 26, 22, width: 250, pivot: Pivot.Left);
        pet.PetSkillText = skill.Text("Words", "", Left + 16, -34, 19, Ink.Soft, Room.Inner - 32, 3, Pivot.Left);
        // Made switched off and kept in the field, so it does not run by itself on this page.
        pet.qorRssGUI = skill.Child("Composer").With<QorRssGUI>(words => words.Enabled = false);

        pet.Nobody = page.Desk.Child("Nobody").Both(0, 60, 0, 80);
        pet.Nobody.Nothing("no_basket", ("No pet comes along.", "おとものペットがいません。"), 0, 0, 420);
        return pet;
    }
}
