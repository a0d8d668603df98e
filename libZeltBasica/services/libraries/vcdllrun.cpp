#include "vcdllrun.h"
#include "catalogue/integration/dll.h"
#include "catalogue/integration/dllfuncion.h"
#include "catalogue/integration/dllfuncionparam.h"
#include "model/values/vcdato.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "services/carpetasusuario.h"
#include <QCoreApplication>
#include <ffi.h>
#include <vector>

using Tipo = EMITipoDatoDllFuncion;

namespace {

// An argument of any C type. celda contains the text or value that a pointer leads to.
struct Argumento
{
    union {
        signed char c;
        short s;
        int i;
        long l;
        long long ll;
        quint8 b;
        float f;
        double d;
        void *p;
    };
    QByteArray celda;
};

// Returns the number as 64 bits, converted like the declared type. Unsigned types also accept negative numbers.
long long Entero(VCDecimal const &n, Tipo eTipo)
{
    switch (eTipo) {
    case Tipo::Char: case Tipo::UChar: case Tipo::Short: case Tipo::UShort: case Tipo::Int:
    case Tipo::PShort: case Tipo::PUShort: case Tipo::PInt: return n.toInt32();
    case Tipo::UInt: case Tipo::PUInt: return n < VCDecimal(0) ? n.toInt32() : static_cast<long long>(n.toUInt32());
    case Tipo::ULong: case Tipo::ULongLong: case Tipo::PULong: case Tipo::PULongLong:
        return n < VCDecimal(0) ? n.toInt64() : static_cast<long long>(n.toUInt64());
    default: return n.toInt64();
    }
}

template <typename T>
void PonCelda(Argumento &a, T valor)
{
    a.celda = QByteArray(reinterpret_cast<char const *>(&valor), int(sizeof valor));
}

// Stores an argument and returns its type; null if the type can't be passed.
ffi_type *Prepara(Argumento &a, Tipo eTipo, VCDato const &dato)
{
    const VCDecimal n = dato.GetValor();
    switch (eTipo) {
    case Tipo::Char:
    case Tipo::UChar: {
        const QByteArray texto = dato.GetTexto().toLatin1();
        a.c = texto.isEmpty() ? 0 : static_cast<signed char>(texto.at(0));
        return eTipo == Tipo::Char ? &ffi_type_schar : &ffi_type_uchar;
    }
    case Tipo::Short: a.s = short(Entero(n, eTipo)); return &ffi_type_sshort;
    case Tipo::UShort: a.s = short(Entero(n, eTipo)); return &ffi_type_ushort;
    case Tipo::Int: a.i = int(Entero(n, eTipo)); return &ffi_type_sint;
    case Tipo::UInt: a.i = int(Entero(n, eTipo)); return &ffi_type_uint;
    case Tipo::Long: a.l = long(Entero(n, eTipo)); return &ffi_type_slong;
    case Tipo::ULong: a.l = long(Entero(n, eTipo)); return &ffi_type_ulong;
    case Tipo::LongLong: a.ll = Entero(n, eTipo); return &ffi_type_sint64;
    case Tipo::ULongLong: a.ll = Entero(n, eTipo); return &ffi_type_uint64;
    case Tipo::Bool: a.b = !n.IsZero(); return &ffi_type_uint8;
    case Tipo::Float: a.f = n.toFloat(); return &ffi_type_float;
    case Tipo::Double: a.d = n.toDouble(); return &ffi_type_double;
    case Tipo::PVoid:
    case Tipo::PChar:
    case Tipo::PUChar: a.celda = dato.GetTexto().toLatin1(); break;
    case Tipo::PShort:
    case Tipo::PUShort: PonCelda(a, short(Entero(n, eTipo))); break;
    case Tipo::PInt:
    case Tipo::PUInt: PonCelda(a, int(Entero(n, eTipo))); break;
    case Tipo::PLong:
    case Tipo::PULong: PonCelda(a, long(Entero(n, eTipo))); break;
    case Tipo::PLongLong:
    case Tipo::PULongLong: PonCelda(a, Entero(n, eTipo)); break;
    case Tipo::PBool: PonCelda(a, quint8(!n.IsZero())); break;
    case Tipo::PFloat: PonCelda(a, n.toFloat()); break;
    case Tipo::PDouble: PonCelda(a, n.toDouble()); break;
    default: return nullptr;
    }
    a.p = a.celda.data();                                // a copy, as the function may write to it
    return &ffi_type_pointer;
}

ffi_type *TipoRetorno(Tipo eTipo)
{
    switch (eTipo) {
    case Tipo::Void: return &ffi_type_void;
    case Tipo::Char: return &ffi_type_schar;
    case Tipo::UChar: return &ffi_type_uchar;
    case Tipo::Short: return &ffi_type_sshort;
    case Tipo::UShort: return &ffi_type_ushort;
    case Tipo::Int: return &ffi_type_sint;
    case Tipo::UInt: return &ffi_type_uint;
    case Tipo::Long: return &ffi_type_slong;
    case Tipo::ULong: return &ffi_type_ulong;
    case Tipo::LongLong: return &ffi_type_sint64;
    case Tipo::ULongLong: return &ffi_type_uint64;
    case Tipo::Bool: return &ffi_type_uint8;
    case Tipo::Float: return &ffi_type_float;
    case Tipo::Double: return &ffi_type_double;
    default: return eTipo > Tipo::Double && eTipo <= Tipo::PDouble ? &ffi_type_pointer : nullptr;
    }
}

// The result of a function. Integers that are narrower than a register are returned in n.
union Retorno
{
    ffi_arg n;
    long long ll;
    float f;
    double d;
    void const *p;
};

VCDato Apuntado(Tipo eTipo, void const *p)
{
    if (!p)
        return eTipo == Tipo::PChar || eTipo == Tipo::PUChar ? VCDato(QString()) : VCDato();
    switch (eTipo) {
    case Tipo::PChar:
    case Tipo::PUChar: return QString::fromLatin1(static_cast<char const *>(p));
    case Tipo::PShort: return int(*static_cast<short const *>(p));
    case Tipo::PUShort: return int(*static_cast<unsigned short const *>(p));
    case Tipo::PInt: return *static_cast<int const *>(p);
    case Tipo::PUInt: return *static_cast<unsigned int const *>(p);
    case Tipo::PLong: return static_cast<long long>(*static_cast<long const *>(p));
    case Tipo::PULong: return static_cast<unsigned long long>(*static_cast<unsigned long const *>(p));
    case Tipo::PLongLong: return *static_cast<long long const *>(p);
    case Tipo::PULongLong: return *static_cast<unsigned long long const *>(p);
    case Tipo::PBool: return int(*static_cast<quint8 const *>(p));
    case Tipo::PFloat: return VCDecimal(*static_cast<float const *>(p));
    case Tipo::PDouble: return VCDecimal(*static_cast<double const *>(p));
    default: return VCDato();
    }
}

VCDato Resultado(Tipo eTipo, Retorno const &r)
{
    switch (eTipo) {
    case Tipo::Void: return VCDato();
    case Tipo::Char:
    case Tipo::UChar: return QString(QLatin1Char(char(r.n)));
    case Tipo::Short: return int(short(r.n));
    case Tipo::UShort: return static_cast<unsigned int>(static_cast<unsigned short>(r.n));
    case Tipo::Int: return int(r.n);
    case Tipo::UInt: return static_cast<unsigned int>(r.n);
    case Tipo::Long: return static_cast<long long>(long(r.n));
    case Tipo::ULong: return static_cast<unsigned long long>(static_cast<unsigned long>(r.n));
    case Tipo::LongLong: return r.ll;
    case Tipo::ULongLong: return static_cast<unsigned long long>(r.ll);
    case Tipo::Bool: return int(quint8(r.n) != 0);
    case Tipo::Float: return VCDecimal(r.f);
    case Tipo::Double: return VCDecimal(r.d);
    default: return Apuntado(eTipo, r.p);
    }
}

ffi_abi Abi(EMIConvencionDll eConvencion)
{
#if defined(__x86_64__)
    switch (GetConvencionDllDyncall(eConvencion)) {
    case 7: return FFI_WIN64;
    case 8: return FFI_UNIX64;
    default: break;
    }
#else
    Q_UNUSED(eConvencion)
#endif
    return FFI_DEFAULT_ABI;                              // the others are for other processors
}

}

VCDllRun::VCDllRun(VCMapObjeto const *pLibreria, QString const &szServidor)
    : m_pLibreria(pLibreria)
    , m_szServidor(szServidor)
{
}

// Loads the library from the local cache of the server's boxes. If it isn't there, the system searches for it.
void VCDllRun::AseguraLib()
{
    QMutexLocker cierre(&m_mutex);
    if (m_pLib)
        return;
    m_pLib.reset(new QLibrary);
    const QString szNombre = m_pLibreria->GetNombre();
    if (!m_szServidor.isEmpty()) {
        QString szCarpeta;
        GetPathDirCacheCajasServer(m_szServidor, szCarpeta);
        m_pLib->setFileName(szCarpeta + szNombre);
        if (m_pLib->load())
            return;
    }
    m_pLib->setFileName(szNombre);
    if (!m_pLib->load()) {
        cierre.unlock();                                 // the message box may stay open for long
        SendMensajeError(QCoreApplication::translate("VCDllRun", "No se ha podido cargar la librería\nNombre: %1\nID: %2")
                             .arg(szNombre, m_pLibreria->GetIdentificador().GetTexto()),
                         VCGestorMensajes::Aviso);
    }
}

QFunctionPointer VCDllRun::GetFuncion(VCIdentificadorPrimario const &id)
{
    AseguraLib();
    const QMutexLocker cierre(&m_mutex);
    if (QFunctionPointer pFuncion = m_funciones.value(id))
        return pFuncion;
    VCMapObjeto const *pMOFuncion = m_pLibreria->GetObjeto(EMITipoMapObjeto::DllFuncion, id);
    if (!pMOFuncion || !m_pLib->isLoaded())
        return nullptr;
    QFunctionPointer pFuncion = m_pLib->resolve(pMOFuncion->GetNombre().toLatin1().constData());
    if (pFuncion)
        m_funciones.insert(id, pFuncion);
    return pFuncion;
}

void VCDllRun::ResolverAllFunciones()
{
    if (VCContenedorMapObjetos::Subcaja const *pFunciones = m_pLibreria->GetSubcaja(EMITipoMapObjeto::DllFuncion)) {
        for (VCMapObjeto const *pFuncion : *pFunciones)
            GetFuncion(pFuncion->GetIdentificador());
    }
}

VCDato VCDllRun::RunFuncion(VCIdentificadorPrimario const &id, QList<VCDato> const &argumentos)
{
    QFunctionPointer pFuncion = GetFuncion(id);
    VCMapObjeto const *pMOFuncion = pFuncion ? m_pLibreria->GetObjeto(EMITipoMapObjeto::DllFuncion, id) : nullptr;
    if (!pMOFuncion || pMOFuncion->GetNumeroObjetos(EMITipoMapObjeto::DllFuncionParam) != argumentos.size())
        return VCDato();
    const Tipo eRetorno = GetRetornoDllFuncion(pMOFuncion);
    ffi_type *pRetorno = TipoRetorno(eRetorno);
    if (!pRetorno)
        return VCDato();

    std::vector<Argumento> valores(size_t(argumentos.size()));
    std::vector<ffi_type *> tipos;
    std::vector<void *> direcciones;
    if (VCContenedorMapObjetos::Sublista const *pParametros = pMOFuncion->GetSublista(EMITipoMapObjeto::DllFuncionParam)) {
        for (int i = 0; i < pParametros->size() && i < argumentos.size(); i++) {
            Argumento &a = valores[size_t(i)];
            if (ffi_type *pTipo = Prepara(a, GetTipoDllFuncionParam(pParametros->at(i)), argumentos.at(i))) {
                tipos.push_back(pTipo);
                direcciones.push_back(&a);               // the union is the first member
            }
        }
    }
    ffi_cif cif;
    if (ffi_prep_cif(&cif, Abi(GetConvencionDllFuncion(pMOFuncion)), unsigned(tipos.size()), pRetorno, tipos.data()) != FFI_OK)
        return VCDato();
    Retorno retorno {};
    ffi_call(&cif, pFuncion, &retorno, direcciones.data());
    return Resultado(eRetorno, retorno);
}
