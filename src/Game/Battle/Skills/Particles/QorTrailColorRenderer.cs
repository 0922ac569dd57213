namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>A ribbon that changes its colours at given times. For template authors; no template uses it yet.</summary>
public class QorTrailColorRenderer : QorTrailRenderer
{
    public ColorChangeData[] colorChangeData = [];

    /// <summary>Colours with which every change begins.</summary>
    public Color baseStartColor = Color.White, baseEndColor = Color.White;

    ColorChangeData? currentData;
    float elapsedTime;

    public override void UpdateTrail()
    {
        base.UpdateTrail();
        if (IsStopped() || myLineRenderer == null)
            return;
        elapsedTime += Time.Frame;
        if (currentData is null or { completed: true })
            currentData = Array.FindLast(colorChangeData, data => !data.completed) ?? currentData;
        if (currentData == null || elapsedTime < currentData.startTime)
            return;

        var t = currentData.duration > 0 ? (elapsedTime - currentData.startTime) / currentData.duration : 1;
        myLineRenderer.StartColor = Maths.Lerp(baseStartColor, currentData.targetStartColor, t);
        myLineRenderer.EndColor = Maths.Lerp(baseEndColor, currentData.targetEndColor, t);
        currentData.completed |= t >= 1;
    }

    /// <summary>One change of colour; the last of a list comes first.</summary>
    public class ColorChangeData
    {
        /// <summary>Seconds after the ribbon began.</summary>
        public float startTime;

        public Color targetStartColor = Color.White, targetEndColor = Color.White;

        /// <summary>Seconds.</summary>
        public float duration = 1;

        internal bool completed;
    }
}
