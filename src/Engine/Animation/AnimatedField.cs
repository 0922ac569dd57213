/*
 * Lets animations drive members of a component that are known only by name. Of finds the property
 * or field and picks its writer: PlainField writes straight into the object's memory,
 * AnimatedProperty changes a copy and hands it to the setter. Both end in the shared Write, which
 * turns the blended vector into the member's type. A negative part stands for the whole member,
 * any other is the index of one of its numbers.
 */
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Vantoria.Engine.Animation;

/// <summary>A field or property of a component, or one number of it.</summary>
abstract class AnimatedField(Component component, Type type, int part) : AnimatedValue(component)
{
    const BindingFlags Anywhere = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Types that can be animated, with how many numbers each holds; one added here must be floats
    /// in a row or get its own branch in Write.
    /// </summary>
    static readonly Dictionary<Type, int> numbers = new()
    {
        [typeof(float)] = 1, [typeof(double)] = 1, [typeof(int)] = 1, [typeof(bool)] = 1,
        [typeof(Vector2)] = 2, [typeof(Vector3)] = 3, [typeof(Vector4)] = 4, [typeof(Color)] = 4,
    };

    /// <summary>Null when there is no such member or when it holds something else.</summary>
    public static AnimatedField? Of(Component component, string member, int part)
    {
        // Climbs through the base types because reflection on a derived type leaves out the
        // private members of its bases. The first writable match decides: if its type or part
        // doesn't fit, the result is null without a look further up.
        for (var declarer = component.GetType(); declarer != typeof(object); declarer = declarer.BaseType!)
        {
            if (declarer.GetProperty(member, Anywhere) is { CanRead: true, CanWrite: true } property)
                return Fits(property.PropertyType, part)
                    ? (AnimatedField)Activator.CreateInstance(typeof(AnimatedProperty<>).MakeGenericType(property.PropertyType),
                        component, property, part)!
                    : null;
            if (declarer.GetField(member, Anywhere) is { IsInitOnly: false } field)
                return Fits(field.FieldType, part) ? new PlainField(component, field, part) : null;
        }
        return null;
    }

    /// <summary>Writes into the place where the value lies.</summary>
    protected void Write(ref byte place, Vector4 value, int curves)
    {
        // A blend can lie between two keys: 0.4 makes a bool false, and an int takes the even
        // neighbour of a half, so 2.5 becomes 2.
        if (type == typeof(bool))
            Unsafe.As<byte, bool>(ref place) = value.X >= 0.5f;
        else if (type == typeof(int))
            Unsafe.As<byte, int>(ref place) = (int)MathF.Round(value.X);
        else if (type == typeof(double))
            Unsafe.As<byte, double>(ref place) = value.X;
        else
        {
            // All the others are floats in a row.
            ref var first = ref Unsafe.As<byte, float>(ref place);
            // A whole Vector3 with curves = 2 gets y and x, while z keeps what it had.
            if (part >= 0)
                Unsafe.Add(ref first, part) = value.X;
            else
                for (var i = Math.Min(curves, numbers[type]) - 1; i >= 0; i--)
                    Unsafe.Add(ref first, i) = value[i];
        }
    }

    static bool Fits(Type type, int part) => numbers.TryGetValue(type, out var count) && part < count;

    sealed class PlainField(Component component, FieldInfo field, int part) : AnimatedField(component, field.FieldType, part)
    {
        static readonly Dictionary<FieldInfo, Place> places = [];

        readonly Component component = component;
        readonly Place place = PlaceOf(field);

        delegate ref byte Place(Component component);

        protected override void Write(Vector4 value, int curves) => Write(ref place(component), value, curves);

        /// <summary>Setting a field by reflection would make garbage in each frame.</summary>
        static Place PlaceOf(FieldInfo field)
        {
            if (!places.TryGetValue(field, out var place))
            {
                // The method returns the field's address in whichever component it is given, so
                // one per field serves all its instances; the last argument lets it reach private
                // fields.
                var method = new DynamicMethod(field.Name, typeof(byte).MakeByRefType(), [typeof(Component)], typeof(AnimatedField), true);
                var code = method.GetILGenerator();
                code.Emit(OpCodes.Ldarg_0);
                code.Emit(OpCodes.Castclass, field.DeclaringType!);
                code.Emit(OpCodes.Ldflda, field);
                code.Emit(OpCodes.Ret);
                places[field] = place = method.CreateDelegate<Place>();
            }
            return place;
        }
    }

    sealed class AnimatedProperty<T>(Component component, PropertyInfo property, int part) : AnimatedField(component, typeof(T), part)
        where T : struct
    {
        readonly Func<T> get = property.GetMethod!.CreateDelegate<Func<T>>(component);
        readonly Action<T> set = property.SetMethod!.CreateDelegate<Action<T>>(component);

        protected override void Write(Vector4 value, int curves)
        {
            // Starts from the present value, so that numbers without a curve go back through the
            // setter unchanged.
            var whole = get();
            Write(ref Unsafe.As<T, byte>(ref whole), value, curves);
            set(whole);
        }
    }
}
