using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Fair.Protocol;

/// <summary>
/// Reaches a record's field by its distance from the record's beginning: as fast as code that names the field.
/// The distances never change while the game runs; a small compiled method measures them once for each record type.
/// </summary>
internal static class FieldPlaces
{
    private delegate void Measure(object record, ref byte start, nint[] places);

    public static nint[] Of(Type record, FieldInfo[] fields)
    {
        nint[] places = new nint[fields.Length];
        if (places.Length == 0) return places;
        var method = new DynamicMethod("Measure", null, [typeof(object), typeof(byte).MakeByRefType(), typeof(nint[])], record, true);
        var code = method.GetILGenerator();
        for (int i = 0; i < fields.Length; i++)
        {
            code.Emit(OpCodes.Ldarg_2);
            code.Emit(OpCodes.Ldc_I4, i);
            code.Emit(OpCodes.Ldarg_0);
            code.Emit(OpCodes.Ldflda, fields[i]);
            code.Emit(OpCodes.Ldarg_1);
            code.Emit(OpCodes.Sub);
            code.Emit(OpCodes.Stelem_I);
        }
        code.Emit(OpCodes.Ret);
        object sample = RuntimeHelpers.GetUninitializedObject(record);
        method.CreateDelegate<Measure>()(sample, ref Start(sample), places);
        return places;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static ref T At<T>(object record, nint place) => ref Unsafe.As<byte, T>(ref Unsafe.AddByteOffset(ref Start(record), place));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static ref byte Start(object record) => ref Unsafe.As<AnyObject>(record).firstByte;

    private sealed class AnyObject
    {
        public byte firstByte;
    }
}
