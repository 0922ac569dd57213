/*
 * Runs the particle systems of one effect as a unit and scales them from values recorded
 * beforehand. Of collects the systems, keeps them from starting by themselves and records speed,
 * size and gravity, so that myParticles[i] and pdatas[i] belong together. AutoScaling multiplies
 * those records and writes the results into the systems. The component that holds the groups
 * either rescales its only group or picks one of several by scaleSize, and shows it with SetActive
 * and Play.
 */
namespace Vantoria.Game.Figures;

public partial class ParticleScaling
{
    /// <summary>An effect with everything below it, and the sizes that it was made with.</summary>
    public class ParticleGroup
    {
        public string name = "";
        public ScaleSize scaleSize;
        public ParticleSystem[] myParticles = [];

        /// <summary>Data of each particle system.</summary>
        public ParticleData[] pdatas = [];

        internal static ParticleGroup Of(SceneObject root)
        {
            var particles = root.GetAllBelow<ParticleSystem>(inactive: true);
            // Starting is left to Play, which the component calls once the group is scaled or
            // chosen.
            foreach (var system in particles)
                system.PlayAtStart = false;
            // The node's name picks the size: "40" gives Scale40, while a name other than the
            // three listed counts as full size.
            return new()
            {
                name = root.Name,
                scaleSize = root.Name switch
                {
                    "40" => ScaleSize.Scale40,
                    "20" => ScaleSize.Scale20,
                    "10" => ScaleSize.Scale10,
                    _ => ScaleSize.Scale100,
                },
                myParticles = particles,
                pdatas = Array.ConvertAll(particles, ParticleData.Of),
            };
        }

        public void Play()
        {
            foreach (var system in myParticles)
            {
                // A system that runs already is left alone. The array holds the nested systems
                // too, so children is false, or they would be reached twice.
                if (!system.Playing)
                    system.Play(children: false);
            }
        }

        public void Stop()
        {
            foreach (var system in myParticles)
                system.Stop(children: false, clear: true);
        }

        public void Pause()
        {
            foreach (var system in myParticles)
            {
                if (system.Playing)
                    system.Pause(children: false);
            }
        }

        public void Clear()
        {
            foreach (var system in myParticles)
                system.Clear(children: false);
        }

        public void EmissonOff()
        {
            foreach (var system in myParticles)
                system.EmissionOn = false;
        }

        public void EmissonON()
        {
            foreach (var system in myParticles)
                system.EmissionOn = true;
        }

        public void SetActive(bool sw)
        {
            foreach (var system in myParticles)
                system.Object.SetActive(sw);
        }

        public void SetRendererLayer(int layer)
        {
            foreach (var system in myParticles)
                system.Object.Layer = layer;
        }

        /// <summary>Scales the recorded initial values, so that repeated calls don't add up.</summary>
        public void AutoScaling(float scl, bool realTimeScaling)
        {
            // The shorter array sets the limit, so systems without a record stay unscaled.
            for (var i = 0; i < myParticles.Length && i < pdatas.Length; i++)
            {
                var (system, made) = (myParticles[i], pdatas[i]);
                // Speed takes the factor twice unless scaling is real-time: a recorded speed of 4
                // at scl 0.5 becomes 1, or 2 in real time. Size and gravity take it once.
                system.StartSpeed = Scaled(system.StartSpeed, made.startSpeedMin, made.startSpeedMax, realTimeScaling ? scl : scl * scl);
                system.StartSize = Scaled(system.StartSize, made.startSizeMin, made.startSizeMax, scl);
                system.GravityModifier = Scaled(system.GravityModifier, made.gravityModifierMin, made.gravityModifierMax, scl);
            }
        }

        static MinMax Scaled(MinMax value, float min, float max, float factor)
        {
            // The mode comes from the present value but the numbers from the record, so a system
            // must keep the mode it was recorded with. Two constants 2 and 6 at factor 0.5 give 1
            // and 3.
            switch (value.Mode)
            {
                case MinMaxMode.Constant:
                    value.Max = max * factor;
                    break;
                case MinMaxMode.TwoConstants:
                    (value.Min, value.Max) = (min * factor, max * factor);
                    break;
                default:
                    // Ends put the multiplier in both ends for these modes, so max is the recorded
                    // multiplier.
                    value.Multiplier = max * factor;
                    break;
            }
            return value;
        }

        /// <summary>The values that a system was made with.</summary>
        public struct ParticleData
        {
            public float startSpeedMin, startSpeedMax, startSizeMin, startSizeMax, gravityModifierMin, gravityModifierMax;

            internal static ParticleData Of(ParticleSystem system)
            {
                var data = new ParticleData();
                (data.startSpeedMin, data.startSpeedMax) = Ends(system.StartSpeed);
                (data.startSizeMin, data.startSizeMax) = Ends(system.StartSize);
                (data.gravityModifierMin, data.gravityModifierMax) = Ends(system.GravityModifier);
                return data;
            }

            static (float Min, float Max) Ends(MinMax value) => value.Mode switch
            {
                MinMaxMode.Constant => (value.Max, value.Max),
                MinMaxMode.TwoConstants => (value.Min, value.Max),
                _ => (value.Multiplier, value.Multiplier),
            };
        }
    }
}
