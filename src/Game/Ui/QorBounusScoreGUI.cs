using System.Globalization;

namespace Vantoria.Game.Ui;

/// <summary>"×" and a number on a plate that is as wide as the number.</summary>
public class QorBounusScoreGUI : Component
{
    /// <summary>Width of the plate's margins beside the digits.</summary>
    const float Edges = 40;

    public SlicedSprite backSprite;
    public Sprite? iconSprite;
    public Label numberLabel;
    public float fontSize = 12;
    public Transform centerTransform;

    public void SetNumber(int n)
    {
        var digits = n.ToString(CultureInfo.InvariantCulture);
        numberLabel.Text = "×" + digits;
        var width = fontSize * digits.Length + Edges;
        backSprite.Transform.LocalScale = backSprite.Transform.LocalScale with { X = width };
        centerTransform.LocalPosition = new(-0.5f * width * centerTransform.LocalScale.X, 0, 0);
    }
}
