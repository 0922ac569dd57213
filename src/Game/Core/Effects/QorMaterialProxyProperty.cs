/*
 * Each frame, while autoPlay is set, adds the frame's time to one clock and has every enabled
 * property read its curves at that clock and write the result into the target renderer's material.
 * The properties share the clock, so they stay in step with each other.
 */
namespace Vantoria.Game.Core.Effects;

/// <summary>Lets named values of a material follow curves. For template authors; no template uses it yet.</summary>
public class QorMaterialProxyProperty : Component
{
    public Renderer? targetRenderer;
    public ProxyProperty[] proxyPropertys = [];
    public bool autoPlay = true;

    /// <summary>Seconds.</summary>
    float elapseTime;

    public enum PropertyType
    {
        FloatProperty,
        VectorProperty,
    }

    /// <summary>Moves on by one frame.</summary>
    void UpdateProperty()
    {
        // Time counts even when there is no material to write to; once one appears, the curves are
        // read at the current time and not from their start.
        elapseTime += Time.Frame;
        if (targetRenderer == null || proxyPropertys.Length == 0 || targetRenderer.Material.Alive() is not { } material)
            return;
        foreach (var property in proxyPropertys)
        {
            if (property.enabled)
                property.Show(material, elapseTime);
        }
    }

    protected override void FrameStep()
    {
        // Clearing autoPlay also stops the clock, so setting it again continues from the same
        // point.
        if (autoPlay)
            UpdateProperty();
    }

    /// <summary>One value of the material; curves give it by seconds.</summary>
    public class ProxyProperty
    {
        public bool enabled = true;
        public string propertyName = "";
        public PropertyType propertyType;
        public Vector4 propertyValue;
        public Curve XvalueCurve = new(), YvalueCurve = new(), ZvalueCurve = new(), WvalueCurve = new();

        int id;

        internal void Show(Material material, float time)
        {
            // An id of 0 means not looked up yet. Once found it is kept, so a later change of
            // propertyName has no effect.
            if (id == 0)
                id = Shader.PropertyId(propertyName);
            propertyValue.X = XvalueCurve.At(time);
            if (propertyType == PropertyType.FloatProperty)
            {
                // Only the X curve is read for a number; Y, Z and W of propertyValue keep what
                // they had.
                material.SetFloat(id, propertyValue.X);
                return;
            }
            propertyValue = new(propertyValue.X, YvalueCurve.At(time), ZvalueCurve.At(time), WvalueCurve.At(time));
            material.SetVector(id, propertyValue);
        }
    }
}
