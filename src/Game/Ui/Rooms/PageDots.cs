namespace Vantoria.Game.Ui.Rooms;

/// <summary>Shows the index of the page and the number of pages, as a row of buttons.</summary>
public class PageDots : Component
{
    const float Pitch = 22;
    const string Here = "dot_on", Other = "dot";

    /// <summary>One dot for each possible page.</summary>
    public Sprite[] Dots = [];

    public void Show(int pages, int open)
    {
        for (var i = 0; i < Dots.Length; i++)
        {
            var dot = Dots[i];
            // A single page needs none.
            dot.Enabled = pages > 1 && i < pages;
            dot.SpriteName = i == open ? Here : Other;
            dot.Transform.LocalPosition = dot.Transform.LocalPosition with { X = (i - (pages - 1) / 2f) * Pitch };
        }
    }
}
