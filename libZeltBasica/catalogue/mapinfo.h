#pragma once
#include "model/emitipomapobjeto.h"
#include <array>
#include <cstddef>

class QString;
class VCEnumList;
class VCIdentificadorRef;
class VCMapObjeto;
enum class EMIOrigenDeDatos : qint8;

// How the value of a property row is stored; the numbers are the file format.
enum class EMITipoDeDato : qint32 {
    Ninguno = -1,
    Identificador, Referencia, IdentificadorTotal, TextoIdiomas, Texto, ListaTextos, Formula, ListaFormulas,
    Logico, Real, Entero8, Natural8, Entero16, Natural16, Entero32, Natural32, SinUso16, SinUso17,
    Color, Fuente, Imagen, Region, SegunObjeto, SendaControl, SendaScript, ListaIdFormulas
};
constexpr int NumeroTiposDeDato = 26;

// How the property grid edits a row. Calculada: never stored, never edited, computed whenever it is read.
enum class EMITipoEditor : qint32 {
    PorTipo, Calculada, Enumeracion, IdentificadorLibre, ArbolCampos, ArbolCamposObjeto, EleccionTextos,
    SerieWindows, SeriePosix, Plataforma, Fichero, Carpeta, Indicadores, FormulaSinExtension
};

// The texts of an enumeration, value n at place n, translated in their context.
struct VCTextosEnum
{
    char const *szContexto;
    char const *const *apszTextos;
    int nTextos;

    template <std::size_t N>
    constexpr VCTextosEnum(char const *szContextoTextos, char const *const (&apsz)[N])
        : szContexto(szContextoTextos), apszTextos(apsz), nTextos(int(N)) {}

    QString Texto(int nValor) const;                       // empty outside the enumeration
    void AddItems(VCEnumList &) const;                     // every value in order
    void AddItems(VCEnumList &, std::initializer_list<int> valores) const;
};

// A property: a row of its kind's .def file.
struct VCMapinfoPropiedad
{
    char const *szNombre;                                  // translated in the context VCMapObjeto
    EMITipoDeDato eDato;
    EMITipoMapObjeto eRefiere;                             // the kind it points to
    EMITipoEditor eEditor;
    qint32 nDefecto;                                       // what OnInitObjeto gives a new object; colours: RolPaleta()
    VCTextosEnum const *pTextos;                           // the values of an enumeration
};

// Default of a colour row: follows that QPalette::ColorRole of the application.
constexpr int RolPaleta(int nRol)
{
    return nRol + 1;
}

// What the 86 kinds differ in. Handlers may be absent.
struct VCMapinfo
{
    EMITipoMapObjeto eTipo;
    char const *szSingular;                                // this and the next two: context VCMapObjeto
    char const *szPlural;
    char const *szDefaultID;
    char const *szClave;                                   // ":/Resources/" + key + ".png", ".html"
    quint16 nMagic;
    quint16 nVersion;                                      // of the rows
    quint16 nEstilo;                                       // EEstilo bits
    quint32 nEstiloMask;                                   // which style bits of an object apply
    EMITipoMapObjeto const *aeHijos = nullptr;             // in the order in which they are offered
    int nHijos = 0;
    VCMapinfoPropiedad const *aPropiedades = nullptr;
    int nPropiedades = 0;
    int nMaximo = 0;                                       // identifiers that mean something: OnInit gives the next free one
    quint16 const *anPosiciones = nullptr;                 // of each row in an object's values, and their whole size

    void (*OnInit)(VCMapObjeto *) = nullptr;
    bool (*OnDelete)(VCMapObjeto *) = nullptr;             // false keeps the object
    bool (*IsEnablePropiedad)(int, VCMapObjeto *) = nullptr;
    bool (*IsVisiblePropiedad)(int, VCMapObjeto *) = nullptr;
    bool (*PreSetPropiedad)(int, VCMapObjeto *, void *) = nullptr;     // may change the proposed value, or refuse it
    void (*PostSetPropiedad)(int, VCMapObjeto *) = nullptr;
    void (*GetTablaPropiedad)(int, VCMapObjeto *, VCIdentificadorRef &) = nullptr;
    void (*GetItemsPropiedad)(int, VCMapObjeto *, VCEnumList &) = nullptr;
    void (*AutoCalculaPropiedad)(int, VCMapObjeto *) = nullptr;
    EMITipoDeDato (*ResuelvePropiedadVariable)(int, VCMapObjeto const *, EMITipoMapObjeto *, EMITipoEditor *) = nullptr;
    EMIOrigenDeDatos (*GetOrigen)(VCMapObjeto *, VCIdentificadorRef &) = nullptr;
    EMIOrigenDeDatos (*GetDestino)(VCMapObjeto *, VCIdentificadorRef &) = nullptr;
    bool (*IsEnableAltaTipoSubObjeto)(VCMapObjeto const *, EMITipoMapObjeto) = nullptr;
    EMITipoDeDato const *(*GetInfoVersion_Migracion)(VCMapObjeto const *, unsigned short, int &) = nullptr;
    bool (*Do_Migracion)(VCMapObjeto const *, unsigned short, QList<void *> &, QList<void *> &) = nullptr;
    VCMapObjeto *(*GetObjetoPropiedad)(int, VCMapObjeto const *) = nullptr;

    enum EEstilo : quint16 {
        MainObjeto = 1 << 0, SubObjeto = 1 << 1, AsociadoTabla = 1 << 2, ParaCajaDeDatos = 1 << 3,
        ParaCajaDeObjetos = 1 << 4, IdentificadorDisabled = 1 << 5, Auto = 1 << 6, OrdenFisico = 1 << 7,
        TablaVacia = 1 << 8, ImpedirAltaManual = 1 << 9, Disparable = 1 << 10, Aparcable = 1 << 11,
        SubObjetoVIP = 1 << 12, OcultarEnPropertyTree = 1 << 13
    };
};

// Constant data: readable while other static objects are being built.
#define ZELT_TIPO(nombre) extern const VCMapinfo _Mapinfo##nombre;
ZELT_TIPOS_MAPOBJETO(ZELT_TIPO)
#undef ZELT_TIPO
extern VCMapinfo const *const _apMapinfoObjetos[NumeroTiposMapObjeto];
VCMapinfoPropiedad const *GetMapPropiedad(EMITipoMapObjeto);            // a kind's rows; null for none

// Places of the values in an object's block of memory. The sizes are those of the classes that hold each type of
// datum (tiposdedato.cpp checks them); rare and large ones stand behind a pointer.
constexpr quint8 anLongitudTipoDeDato[NumeroTiposDeDato]
    = {8, 8, 16, 8, 8, 8, 16, 8, 1, 8, 1, 1, 2, 2, 4, 4, 0, 0, 8, 8, 8, 8, 8, 8, 8, 8};

// The long values first: nothing is lost between them. The last entry is the whole size.
template <std::size_t N>
constexpr std::array<quint16, N + 1> PosicionesPropiedades(VCMapinfoPropiedad const (&aFilas)[N])
{
    std::array<quint16, N + 1> posiciones {};
    int nPosicion = 0;
    for (int nAlinea : {8, 4, 2, 1, 0}) {
        for (std::size_t i = 0; i < N; i++) {
            const int nLongitud = anLongitudTipoDeDato[int(aFilas[i].eDato)];
            if ((nLongitud > 8 ? 8 : nLongitud) == nAlinea) {
                posiciones[i] = quint16(nPosicion);
                nPosicion += nLongitud;
            }
        }
    }
    posiciones[N] = quint16(nPosicion);
    return posiciones;
}

// True when the rows of a .def file are numbered 0, 1, 2 …
template <std::size_t N>
constexpr bool FilasEnOrden(int const (&anFilas)[N])
{
    for (std::size_t i = 0; i < N; i++) {
        if (anFilas[i] != int(i))
            return false;
    }
    return true;
}
