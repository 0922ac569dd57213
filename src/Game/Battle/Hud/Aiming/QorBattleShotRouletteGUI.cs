/*
 * Splits the dial by two angle limits instead of the fields' own ranges, and gives the base class
 * the field and the face that belong to the result.
 */
namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>A dial with three fields.</summary>
public class QorBattleShotRouletteGUI : ShotDial
{
    /// <summary>Degrees: up to these the shot is excellent, and good.</summary>
    public float limitExcellent = 55, limitGood = 160;

    public Sprite? spriteBase;
    public ScaleTween? baseScaleTween;
    public AlphaTween? baseAlphaTween;

    /// <summary>Fields, indexed by <see cref="ShotRouletteResult"/>.</summary>
    public FieldParts[] fieldPartsArray = [];

    private protected override FieldParts[] Fields => fieldPartsArray;

    private protected override (Sprite?, ScaleTween?, AlphaTween?) Face => (spriteBase, baseScaleTween, baseAlphaTween);

    public ShotRouletteResult GetRouletteResult() => ResultAt(GetNowAngle());

    /// <summary>
    /// Without an entry for the result it gives null, which the base class counts as Normal.
    /// </summary>
    private protected override FieldParts? FieldAt(float angle) =>
        (int)ResultAt(angle) is var place && place < fieldPartsArray.Length ? fieldPartsArray[place] : null;

    /// <summary>
    /// Both limits are inclusive: with 55 and 160, an angle of 55 is Excellent, 160 is Good and 161
    /// is Normal.
    /// </summary>
    ShotRouletteResult ResultAt(float angle) =>
        angle <= limitExcellent ? ShotRouletteResult.Excellent : angle <= limitGood ? ShotRouletteResult.Good : ShotRouletteResult.Normal;
}
