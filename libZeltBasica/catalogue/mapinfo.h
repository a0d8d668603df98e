#pragma once
#include "model/emitipomapobjeto.h"
#include <array>
#include <cstddef>

class QString;
class VCEnumList;
class VCIdentificadorRef;
class VCMapObjeto;
enum class EMIOrigenDeDatos : qint8;

// The type of a property's stored value. The numbers are part of the file format.
enum class EMITipoDeDato : qint32 {
    Ninguno = -1,
    Identificador, Referencia, IdentificadorTotal, TextoIdiomas, Texto, ListaTextos, Formula, ListaFormulas,
    Logico, Real, Entero8, Natural8, Entero16, Natural16, Entero32, Natural32, SinUso16, SinUso17,
    Color, Fuente, Imagen, Region, SegunObjeto, SendaControl, SendaScript, ListaIdFormulas
};
constexpr int NumeroTiposDeDato = 26;

// How the property grid edits a property. Calculada: the property can't be edited; it is computed whenever it is read.
enum class EMITipoEditor : qint32 {
    PorTipo, Calculada, Enumeracion, IdentificadorLibre, ArbolCampos, ArbolCamposObjeto, EleccionTextos,
    SerieWindows, SeriePosix, Plataforma, Fichero, Carpeta, Indicadores, FormulaSinExtension
};

// The texts of an enumeration: that of value n at place n, translated in the context szContexto.
struct VCTextosEnum
{
    char const *szContexto;
    char const *const *apszTextos;
    int nTextos;

    template <std::size_t N>
    constexpr VCTextosEnum(char const *szContextoTextos, char const *const (&apsz)[N])
        : szContexto(szContextoTextos), apszTextos(apsz), nTextos(int(N)) {}

    QString Texto(int nValor) const;                       // empty if nValor isn't in the enumeration
    void AddItems(VCEnumList &) const;                     // all values in order
    void AddItems(VCEnumList &, std::initializer_list<int> valores) const;
};

// A property of a kind of map object: a row of its .def file.
struct VCMapinfoPropiedad
{
    char const *szNombre;                                  // translated in the context VCMapObjeto
    EMITipoDeDato eDato;
    EMITipoMapObjeto eRefiere;                             // the kind of object that the property refers to
    EMITipoEditor eEditor;
    qint32 nDefecto;                                       // value in new objects; for colours: RolPaleta()
    VCTextosEnum const *pTextos;                           // texts of an enumeration, else null
};

// Default value for a colour property: the colour of the application's palette for this QPalette::ColorRole.
constexpr int RolPaleta(int nRol)
{
    return nRol + 1;
}

// Descriptor of a kind of map object: its names, its properties and its handlers, which can be null.
struct VCMapinfo
{
    EMITipoMapObjeto eTipo;
    char const *szSingular;                                // this and the next two: translated in the context VCMapObjeto
    char const *szPlural;
    char const *szDefaultID;
    char const *szClave;                                   // icon and help: ":/Resources/" + szClave + ".png", ".html"
    quint16 nMagic;
    quint16 nVersion;                                      // version of the property rows
    quint16 nEstilo;                                       // EEstilo bits
    quint32 nEstiloMask;                                   // style bits that the user can set in an object
    EMITipoMapObjeto const *aeHijos = nullptr;             // kinds of its children, in the order in which they are offered
    int nHijos = 0;
    VCMapinfoPropiedad const *aPropiedades = nullptr;
    int nPropiedades = 0;
    // Maximum number of these objects in their parent; 0: no limit. With a limit, their identifiers have a
    // meaning, and OnInit() sets the next free one.
    int nMaximo = 0;
    quint16 const *anPosiciones = nullptr;                 // offset of each property's value; then the block's size

    void (*OnInit)(VCMapObjeto *) = nullptr;
    bool (*OnDelete)(VCMapObjeto *) = nullptr;             // false: the object isn't deleted
    bool (*IsEnablePropiedad)(int, VCMapObjeto *) = nullptr;
    bool (*IsVisiblePropiedad)(int, VCMapObjeto *) = nullptr;
    bool (*PreSetPropiedad)(int, VCMapObjeto *, void *) = nullptr;     // can change the new value; false: rejects it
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

// Initialized at compile time, so that constructors of other static objects can read them.
#define ZELT_TIPO(nombre) extern const VCMapinfo _Mapinfo##nombre;
ZELT_TIPOS_MAPOBJETO(ZELT_TIPO)
#undef ZELT_TIPO
extern VCMapinfo const *const _apMapinfoObjetos[NumeroTiposMapObjeto];
VCMapinfoPropiedad const *GetMapPropiedad(EMITipoMapObjeto);            // rows of the kind's properties; null: none

// The size of a value in an object's block of values, for each type of datum. tiposdedato.cpp checks that it is the size of
// the class that stores the value. Rare and large values are stored as pointers.
constexpr quint8 anLongitudTipoDeDato[NumeroTiposDeDato]
    = {8, 8, 16, 8, 8, 8, 16, 8, 1, 8, 1, 1, 2, 2, 4, 4, 0, 0, 8, 8, 8, 8, 8, 8, 8, 8};

// Returns the offset of each property in the block of values and, at the end, the size of the block. The largest values
// come first, so that no space is lost to alignment.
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

// Returns true if the rows of a .def file are numbered 0, 1, 2 …
template <std::size_t N>
constexpr bool FilasEnOrden(int const (&anFilas)[N])
{
    for (std::size_t i = 0; i < N; i++) {
        if (anFilas[i] != int(i))
            return false;
    }
    return true;
}
