/*
 * Builds the pages of the party card. Facts shows one party with its equipment, bonuses and
 * companions, or the offer to open a shelf; Formation shows the places of a party; Members and
 * Pets are the lists to choose from. Each page fills fields of the scene or of its DeckCard, and
 * most taps are wired to the scene's methods by name. Pairs of positions are for a lying and an
 * upright screen, in that order. Face and Pet are shared pieces, so a change to one shows on more
 * than one page.
 */
using Vantoria.Content.Managers;
using Vantoria.Content.Rooms;
using Vantoria.Game.Ui.Rooms;

namespace Vantoria.Content.Screens;

// Pages of the card: a party's equipment, its members, and the lists for changing it.
internal static partial class BunkRoom
{
    /// <summary>
    /// The middle of the card is 0, so these are its inner edges.
    /// </summary>
    const float Left = -Room.Inner / 2, Right = Room.Inner / 2;

    const float RowHeight = 62;

    static void Facts(Room room, QorPartyScene scene)
    {
        // The card sits on the desk itself, and Facts and Offer are two children of it. The head
        // with the name belongs to neither, so it remains when one of them is turned off.
        var card = scene.Card = room.Desk.With<DeckCard>();
        var head = room.Strip("Head", 40, 46);
        card.DeckNameLabel = head.Text("Name", "", Left + 4, 10, 29, width: 238, pivot: Pivot.Left);
        // Both remarks have the same place below the name, so they are readable one at a time.
        // Remark returns the object rather than the label, to be turned on and off.
        card.InUse = Remark("InUse", ("Rides along", "このパーティーで出発"));
        card.Incomplete = Remark("Incomplete", ("Somebody is missing", "空きがあります"));

        card.Facts = room.Desk.Child("Facts");
        // A copy of the room whose desk is the Facts object, so that the strips and footers made
        // from it are hidden along with the facts.
        var facts = room with { Desk = card.Facts };
        // Has the same heights as the head and lies on the same line. The name ends at 242 from
        // the left edge, and the button begins at 251.
        var side = facts.Strip("Side", 40, 46);
        side.ThumbButton("Rename", Look.Blue, ("Rename", "名前"), Left + 290, 8, 78, scene, nameof(scene.TapNameChangeButton));
        card.Atk = Strength("Attack", ("Own attack", "自分の攻撃"), 14);
        card.HP = Strength("Health", ("Own HP", "自分のHP"), -16);
        Worn(facts.Strip("Worn", 102, 114), card);
        Gifts(facts.Strip("Gifts", 211, 290), card, scene);
        Companions(facts.Strip("Companions", 315, 474), card, scene);
        var foot = card.Ways = facts.Footer();
        // The first button ends at -30 and the second begins at -10, so 20 stay free between them.
        foot.Button("Dress", Look.Blue, ("Dress", "着替える"), -140, 0, 220, scene, nameof(scene.TapEquipChange), 62);
        foot.Button("Form", Look.Go, ("Change", "入れかえる"), 125, 0, 270, scene, nameof(scene.TapDeckChange), 62);
        // A footer with its own name, so this button does not belong to Ways and can be shown
        // without it.
        card.EquipRecommendButton = facts.Footer("Advice").Button("Take", Look.Go, ("Take what is recommended", "おすすめを入れる"), 0, 0, 360, scene,
            nameof(scene.TapEquipRecommendButton), 62);

        card.Offer = room.Desk.Child("Offer");
        card.Offer.Nothing("no_hook", ("Open this shelf to keep one more party ready.", "この棚を開けると、もうひと組そろえておけます。"), 0, 30, 420);
        var offer = (room with { Desk = card.Offer }).Footer();
        // Words and price share the middle of one footer: a shelf either has to wait or can be
        // bought.
        card.OfferText = offer.Text("Later", ("Open the shelf before it first.", "先に前の棚を開けましょう。"), 0, 0, 21, Ink.Soft, 480);
        card.Price = offer.Pay("Buy", Look.Go, ("Open it", "開ける"), 0, 0, 270, "ic_ticket_red", 3, 3, scene, nameof(scene.TapDeckUpdateButton));

        SceneObject Remark(string name, ScreenText words) => head.Text(name, words, Left + 4, -18, 18, Ink.Soft, 250, pivot: Pivot.Left).Object;

        Label Strength(string name, ScreenText caption, float y)
        {
            side.Text(name + "Caption", caption, Right - 190, y, 18, Ink.Soft, 96, pivot: Pivot.Left);
            return side.Text(name, "", Right - 6, y, 26, width: 110, pivot: Pivot.Right);
        }
    }

    /// <summary>The equipment of the player and the princess, the pet, and the player's skill.</summary>
    static void Worn(SceneObject o, DeckCard card)
    {
        const float icon = 52, step = 60;
        // A little room between the player, the princess and the pet.
        float[] gaps = [0, 0, 14, 14, 14, 28];
        // The order is that of the gaps: two places, then three, then one. Counted from the left
        // edge the centres lie at 26, 86, 160, 220, 280 and 354. The icons inside are made for 96
        // and scaled down to 52.
        card.Worn = [.. gaps.Select((gap, i) =>
        {
            var place = o.Child("Worn" + i).At(Left + icon / 2 + i * step + gap, 0);
            place.Sheet("tray", 0, 0, icon, icon, -6);
            return place.Child("Icon").Scaled(icon / 96, icon / 96).With<IconPlace>();
        })];
        card.SkillIcon = o.Pic("", Right - 84, 0, 50, 50, name: "Skill");
        card.SkillLevel = o.Text("SkillLevel", "", Right - 54, 0, 21, Ink.Soft, 54, pivot: Pivot.Left);
    }

    /// <summary>The bonuses of the equipment as text.</summary>
    static void Gifts(SceneObject o, DeckCard card, QorPartyScene scene)
    {
        // Upright, each has a line of its own and is larger. Only dresses have so many effects that they need two.
        const float width = Room.Inner - 12, half = width / 2 - 8, caption = 90, line = 23, upright = 35, first = 3.3f * upright,
            beside = 36, larger = 1.28f;
        // Of what is that much larger.
        const float narrow = width / larger;
        // The three lines go through Line, which takes the lying height in lines and the upright
        // one in units. Upright they lie at 111.5, 66.5 and 31.5, and the halves below go on in
        // the same step of 35.
        card.DressParam = MapScreen.Gives(Line("DressLine", 2.5f, first - 4), "Dress", ("Dress", "衣装"), 0, width, caption);
        card.PlayerAccse1 = MapScreen.Gives(Line("GoodsLine", 1, first - 1.4f * upright), "Goods", ("Goods", "小物"), 0, width, caption);
        card.MyAcce = MapScreen.Gives(Line("AccessoryLine", 0, first - 2.4f * upright), "Accessory", ("Accessory", "アクセ"), 0, width, caption);
        // The shares divide what the caption leaves of the width: main effects get the share, the
        // others .98 minus it, so 2 percent stay free between them. A dress gives .5 and .48
        // lying, .64 and .34 upright, with two lines.
        foreach (var effects in (ReadOnlySpan<QorPrincessParam>)[card.DressParam, card.PlayerAccse1, card.MyAcce])
        {
            // Each has its own, which differs between the aspects.
            effects.Room = 0;
            // Dresses have the most effects of the first kind.
            var (share, upShare, lines) = effects == card.DressParam ? (.5f, .64f, 2) : (.56f, .5f, 1);
            (effects.MainLabel.LineWidth, effects.SubLabel.LineWidth) = ((int)((width - caption) * share), (int)((width - caption) * (.98f - share)));
            effects.MainLabel.Upright(1, (int)((narrow - caption) * upShare), lines, lines);
            effects.SubLabel.Upright(.85f, (int)((narrow - caption) * (.98f - upShare)), lines, lines);
            // This is the right end of the line. With a width of 400, narrow is 312.5 and the
            // upright x is 112.5; enlarged by 1.28 and shifted by 56 it lands at 200, the edge
            // again.
            effects.SubLabel.Object.Both(width / 2, 0, narrow - width / 2, 0);
        }

        // The centres of two halves with 16 between them. With a width of 400, half is 192 and
        // left is -104, so the left half spans -200 to -8 and the right one 8 to 200.
        const float left = (half - width) / 2, right = -left;
        card.SkillName = Half("WeaponSkill", ("Leader", "リーダー"), left, -1, 3.4f);
        // One button explains what the dress has of both. Lying it stands beside the first, and leaves the whole line to her skill.
        card.SkillName2 = Half("DressSkill", ("Oriane", "オリアン"), right, -1, 4.4f);
        card.PrincessSkillName = Half("Order", ("Her skill", "鐘守の技"), right, -2, 5.4f, 0, beside);
        // Pets say the most: the button above leaves them the whole line.
        card.SupporterLabel = Half("Pet", ("Pet", "ペット"), left, -2, 6.4f, 0, 0);
        card.SkillBtnObj = Detail("WeaponDetail", left, -1, 3.4f, 1, .86f);
        // A height of 4.9 lies midway between the two lines it explains, 4.4 and 5.4, and the size
        // of 1.5 lets the button reach across both.
        card.SkillBtnObj2 = Detail("DressDetail", right, -1, 4.9f, 1.5f, .86f);
        scene.Details = [card.SkillBtnObj, card.SkillBtnObj2];

        // Enlarging works from the middle and would push the left end outwards. The shift to the
        // right makes up for it: with a width of 400 it is 56, and 56 minus 256 is -200, the old
        // left end.
        SceneObject Line(string name, float lying, float y) => o.Child(name).Both(0, lying * line, (larger - 1) * width / 2, y, larger);

        Label Half(string name, ScreenText whose, float x, float lying, float place, float kept = beside - 2, float keptUpright = beside)
        {
            // On the right are the longest names, and short captions. Upright, all begin below each other.
            var begin = x > 0 ? caption - 10 : caption;
            // Upright, the shift puts the left end of either half at the left edge of the full
            // width, so the former right half joins the same column. Each whole step of place is
            // then one line further down.
            var words = MapScreen.Line(o.Child(name + "Line").Both(x, lying * line, (larger * half - width) / 2, first - place * upright, larger),
                name, whose, 0, half, begin);
            words.Object.Both(begin - half / 2, 0, caption - half / 2, 0);
            // Kept is the room for the detail button. The default of 34 holds its 36 at a scale of
            // .86, about 31. Callers with no button on their line pass 0.
            words.LineWidth = (int)(half - begin - kept);
            // The words are enlarged and the button is not, so its room is divided by 1.28. The
            // large one of 54 takes about 42 of the label's own units.
            words.Upright(1, (int)(narrow - caption - 1.5f * keptUpright / larger));
            return words;
        }

        SkillDetailButton Detail(string name, float x, float lying, float place, float size, float sizeLying)
        {
            // Lying, the button stands 16 inside the end of its half; upright, 26 inside the end
            // of the full width.
            var detail = o.Child(name).Both(x + half / 2 - 16, lying * line, width / 2 - 26, first - place * upright, size, sizeLying)
                .With<SkillDetailButton>(button => button.SkillDetailPrefab = SkillDetailWindow.Template);
            detail.Object.Button("Words", Look.Blue, "?", 0, 0, 36, detail, nameof(detail.TapSkillDetail), 34);
            return detail;
        }
    }

    static void Companions(SceneObject o, DeckCard card, QorPartyScene scene)
    {
        const float width = 126, height = 84, face = 72;
        card.Members = new MemberPlace[4];
        card.Training = new SceneObject[4];
        for (var i = 0; i < 4; i++)
        {
            // The names count from 1, since 0 is the player in the formation. There the rows 1 to
            // 4 have the same names and the same tap method, so a new name has to be given in both
            // places. The centres lie at about -202, -67, 67 and 202.
            var place = o.Child(QorPartyScene.PlaceName + (i + 1)).At((i - 1.5f) * (width + 8.7f), 0);
            place.Sheet("tray", 0, 0, width, height, -6);
            place.Touch(width, height, scene, nameof(scene.TapChangeButton)).Clicks();
            card.Members[i] = Face(place, 0, face);
            // Two units in front of the place, whose own touch area covers the same spot. Without
            // this the two would lie at one depth.
            card.Training[i] = place.ThumbButton("Train", Look.Blue, "↑", 39, 0, 42, scene, nameof(scene.TapNPCEquipChange), 48).At(39, 0, -2);
        }
    }

    static MemberPlace Face(SceneObject o, float x, float size) => o.Child("Face").At(x, 0).With<MemberPlace>(face =>
    {
        // Pillow and icon are separate objects, one for a free place and one for a taken one.
        // Icons are made for 96, so a size of 72 scales them by .75.
        face.Empty = face.Object.Child("Empty");
        face.Empty.Bit("pillow", 0, 0, size, size * .52f);
        face.Icons = face.Object.Child("Icon").Scaled(size / 96, size / 96).Transform;
    });

    static void Formation(Room room, QorPartyScene scene)
    {
        const float lying = 72, upright = 98;
        // Row 0 is the player, who cannot be exchanged: it gets no touch area and no sound. Lying,
        // the rows begin at 40 and follow in steps of 72; upright, at 52 in steps of 98.
        scene.Rows = [.. Enumerable.Range(0, 5).Select(i =>
        {
            var o = room.Strip(QorPartyScene.PlaceName + i, 40 + i * lying, 52 + i * upright);
            o.Sheet("tray", 0, 0, Room.Inner, 66, -6).Stretches(Room.Inner, 88);
            if (i > 0)
            {
                o.Touch(Room.Inner, 66, scene, nameof(scene.TapChangeButton));
                o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
            }
            return o.With<FormationRow>(row =>
            {
                // A row gets one of the two faces, and the other field stays unset, so readers
                // have to tell row 0 from the rest.
                if (i == 0)
                    row.PlayerFace = o.Child("Face").At(Left + 38, 0).Portrait(58).Signed(58);
                else
                    row.Face = Face(o, Left + 38, 56);
                row.Who = o.Text("Who", "", Left + 76, 12, 23, width: 136, pivot: Pivot.Left);
                row.Level = o.Text("Level", "", Left + 76, -14, 18, Ink.Soft, 136, pivot: Pivot.Left);
                row.Traits = o.Child("Traits").At(Right - 247, 0, -2).Scaled(.9f, .9f).With<QorCharacteristicInfo>(list =>
                {
                    (list.trXInterval, list.Places) = (156, 2);
                    list.Further = o.Text("Further", "", Right - 21, 0, 20, Ink.Soft, 30);
                });
            });
        })];
        // Takes the place of a sixth row, at 400 lying and 542 upright.
        var pet = room.Strip("Pet", 40 + 5 * lying, 52 + 5 * upright);
        scene.PetRow = pet.With<QorPetMenuButton>();
        // The empty name keeps Pet from adding a touch area, because here a tap goes to the scene
        // and not to the button. The two lines below add area and sound instead.
        Pet(pet, scene.PetRow, Room.Inner, "");
        pet.Touch(Room.Inner, RowHeight, scene, nameof(scene.TapPetIcon));
        pet.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
    }

    static void Members(Room room, QorPartyScene scene)
    {
        scene.MemberList = room.Members("Members", 66, 10, lower: Room.Thumb);
        var head = room.Head(34);
        head.Text("CountCaption", ("Shown", "表示中"), Left + 4, 0, 20, Ink.Soft, 130, pivot: Pivot.Left);
        scene.MemberNum = head.Text("Count", "", Left + 142, 0, 24, Ink.Body, 100, pivot: Pivot.Left);
        scene.SortButton = head.ThumbButton("Sort", Look.Blue, ("Order and filters", "並び順"), Right - 110, 0, 220, scene,
            nameof(scene.TapSortFilterButton), 50);
        // Belongs to the list made at the top of the method, which therefore has to come first.
        scene.MemberList.Nothing = room.Desk.Nothing("no_hook", ("Nobody passes the filter.", "条件に合う仲間がいません。"), 0, 0, 420);
    }

    static void Pets(Room room, QorPartyScene scene)
    {
        scene.PetList = room.Rows("Pets", 10, 10, RowHeight + 8);
        // As wide as the list leaves beside its bar and as high as a pet's row, so that it can
        // stand among them. It has its own tap method and the sound for a no.
        scene.PetRemoveButton = room.Desk.Child("NoPet").With<QorPetRemoveButton>(none =>
        {
            var o = none.Object;
            o.Sheet("tray", 0, 0, Room.Inner - 22, RowHeight, -6);
            o.Touch(Room.Inner - 22, RowHeight, none, nameof(none.TapMenu));
            o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.No);
            o.Text("Words", ("Ride without a pet", "ペットなしで行く"), 0, 0, 23, width: 400);
        });
    }

    /// <summary>
    /// Call names a method of the pet's own button. An empty one leaves out touch and sound, and
    /// the caller has to wire them.
    /// </summary>
    static void Pet(SceneObject o, QorPetMenuButton pet, float width, string call)
    {
        // Measured from the given width and not from the card, so one layout serves narrower rows
        // too.
        var (left, right) = (-width / 2, width / 2);
        o.Sheet("tray", 0, 0, width, RowHeight, -6);
        if (call != "")
        {
            o.Touch(width, RowHeight, pet, call);
            o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        }
        // One depth above the tray, so that it covers it, and below the texts. It starts switched
        // off and marks a chosen pet.
        pet.Mask = o.Sheet("chosen", 0, 0, width, RowHeight, -5, "Chosen");
        pet.Mask.Enabled = false;
        // Lies across the middle, where the facts are too. Either this or Facts is meant to be
        // seen, so both are kept as whole objects.
        pet.Nobody = o.Text("Nobody", ("No pet", "ペットなし"), 0, 0, 23, Ink.Soft, 300).Object;
        var facts = pet.Facts = o.Child("Facts");
        pet.Picture = facts.Child("Icon").At(left + 38, 0).Scaled(.54f, .54f).With<IconPlace>();
        // The name ends at 226 from the left edge, and the level begins at 232.
        pet.PetName = facts.Text("Name", "", left + 76, 12, 23, width: 150, pivot: Pivot.Left);
        pet.Lebel = facts.Text("Level", "", left + 232, 12, 18, Ink.Soft, 60, pivot: Pivot.Left);
        pet.SkillName = facts.Text("Skill", "", left + 76, -14, 18, Ink.Soft, 250, pivot: Pivot.Left);
        pet.NumberLabel = facts.Text("Chosen", "", right - 176, 12, 18, Ink.Soft, 80);
        pet.Atk = Value("Attack", ("Attack", "攻撃"), 12);
        pet.HP = Value("Health", "HP", -14);

        Label Value(string name, ScreenText caption, float y)
        {
            facts.Text(name + "Caption", caption, right - 126, y, 16, Ink.Soft, 60, pivot: Pivot.Left);
            return facts.Text(name, "", right - 12, y, 21, width: 60, pivot: Pivot.Right);
        }
    }
}
