/*
 * Builds the window with two digit drums for a QorDramReel. Build lays out the card and its
 * buttons and has Drum make the tens and the ones; each drum is a clipped strip of ten digits that
 * its QorReelObject can move. Template wraps Build and sets the layer once everything is there.
 */
using Vantoria.Content.Hud;

namespace Vantoria.Content.Screens;

/// <summary>Two drums with digits, on which the player dials a number.</summary>
internal static class ReelWindow
{
    /// <summary>Depth in front of the calling window.</summary>
    const float Z = -760;

    /// <summary>
    /// Three digits are seen at once, 150 in all, with the chosen one in the middle.
    /// </summary>
    const float DigitHeight = 50, Seen = 3 * DigitHeight, DrumWidth = 84;

    public static Template Template { get; } = Author.Template(nameof(QorDramReel), o =>
    {
        Build(o);
        o.SetLayerTree((int)Layer.UI2D);
    });

    public static QorDramReel Build(SceneObject o)
    {
        var reel = o.With<QorDramReel>();
        var window = o.Child("Window").At(0, 0, Z);
        window.Card(400, "", card =>
        {
            reel.Title = card.Heading;
            var drums = card.Strip("Drums", Seen + 8);
            // The order counts: index 0 holds the tens, index 1 the ones. The drums are centred at
            // -46 and 46, with 8 between them.
            reel.ReelScr = [Drum(drums.Child("Tens").At(-DrumWidth / 2 - 4, 0)), Drum(drums.Child("Ones").At(DrumWidth / 2 + 4, 0))];
            card.Buttons(reel, ("Cancel", Look.Quiet, ("Cancel", "やめる"), nameof(reel.TapCancelButton)),
                ("OK", Look.Go, "OK", nameof(reel.TapOKButton)));
        });
        reel.DramReelTweeen = window.WaitsBelow();
        return reel;
    }

    static QorReelObject Drum(SceneObject o)
    {
        var drum = o.With<QorReelObject>();
        o.Box("well", 0, 0, DrumWidth, Seen);
        // The digit that counts is the one on this band.
        o.Box("narabijun", 0, 0, DrumWidth - 6, DigitHeight + 4, 1, "Band");
        o.Touch(DrumWidth, Seen, drum, nameof(drum.ReelTap), ButtonTrigger.OnPress);

        // The soft edge of 36 above and below fades the neighbours of the middle digit.
        var window = o.Child("Seen").Cuts(new(0, 0, DrumWidth, Seen), new(0, 36));
        drum.ListOffset = window.Object.Child("Strip");
        drum.NumberSize = DigitHeight;
        drum.ListRange = drum.ListOffset.With<QorRangeSpecification>(range =>
            (range.RangeType, range.ListType, range.RangeSize) =
                (QorRangeSpecification.RANGETYPE.List, QorRangeSpecification.LISTTYPE.Y, new(DrumWidth, DigitHeight)));
        const int digits = 10;
        // The index is the digit. Digit d lies at -50 * d, so moving the strip up by 50 * d brings
        // it under the band: 7 needs 350.
        drum.NumberImage = [.. Enumerable.Range(0, digits).Select(digit =>
        {
            var picture = drum.ListOffset.Bare<Sprite>("img_number_gold_" + digit, 0, -digit * DigitHeight, 34, 44, name: "Digit" + digit);
            picture.Object.With<QorRangeGUI>(row => row.CheckMaxScale());
            return picture;
        })];
        // One blank at the place of each digit, with the same index.
        drum.Decoration = [.. Enumerable.Range(0, digits)
            .Select(digit => drum.ListOffset.Pic("thumb", 0, -digit * DigitHeight, 16, 16, name: "Blank" + digit))];
        return drum;
    }
}
