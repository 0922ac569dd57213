namespace Vantoria.Game.Core.Trials;

/// <summary>Test scenes: lists templates to look at.</summary>
public class QorEdgeTest : Component
{
    public Preview[] previews = [];

    /// <summary>Place in <see cref="previews"/>.</summary>
    public int active;

    /// <summary>Parent of the paths.</summary>
    public Transform? parent;

    /// <summary>Templates that are seen together.</summary>
    public class Preview
    {
        public string name = "";
        public Vector3 position;
        public Quaternion rotation = Quaternion.Identity;
        public string[] paths = [];

        /// <summary>Range of the shown paths.</summary>
        public int start, count;
    }
}
