#pragma once
#include <QDataStream>
#include <QHashFunctions>

// Calls X(kind) for each kind of map object. Their order gives the numbers that are stored in files.
#define ZELT_TIPOS_MAPOBJETO(X) \
    X(Tabla) X(Campo) X(Indice) X(ParteIndice) X(Historico) X(Actualizacion) \
    X(ComponenteActualizacion) X(IndiceComplejo) X(ParteIndiceComplejo) X(Variable) X(TablaEstatica) X(TablaEstaticaItem) \
    X(Trigger) X(Dibujo) X(Rejilla) X(Columna) X(Arbol) X(Casillero) \
    X(Formulario) X(Control) X(Subcontrol) X(MultiVista) X(ImpresoraLogica) X(Informe) \
    X(SeccionInforme) X(ControlInforme) X(AgrupamientoInforme) X(CalculoInforme) X(Busqueda) X(ComponenteBusqueda) \
    X(Lupa) X(Localizador) X(IndiceLocalizador) X(Cesta) X(Proceso) X(Funcion) \
    X(Demonio) X(EventoConnect) X(EventoSlot) X(Instruccion) X(Dll) X(Action) \
    X(Menu) X(Toolbar) X(LanzadorAction) X(TuboLista) X(TuboFicha) X(ProtocoloTCP) \
    X(ProtocoloUDP) X(MenuArbol) X(Encarpetado) X(Constante) X(Marco) X(Dock) \
    X(BlocFormularios) X(Drop) X(Cola) X(Esquema) X(EsquemaItem) X(Multipanel) \
    X(DllFuncion) X(InsertarEn) X(DispositivoSerie) X(DllFuncionParam) X(FicheroAdjunto) X(Svg) \
    X(Svgcontrol) X(Subindexador) X(Intercomunicador) X(CondicionEstilo) X(CoverFlow) X(AlternadorLista) \
    X(ComboBox) X(ListView) X(PVCListaQML) X(UserRole) X(AuxModel) X(TitanGrid) \
    X(TitanCol) X(TitanBand) X(FormularioQML) X(TraspasoCampo) X(FichaExtension) X(Chart) \
    X(Serie) X(Eje)

enum class EMITipoMapObjeto : qint32 {
    Ninguno = -1,
#define ZELT_TIPO(nombre) nombre,
    ZELT_TIPOS_MAPOBJETO(ZELT_TIPO)
#undef ZELT_TIPO
};

constexpr int NumeroTiposMapObjeto = 86;
static_assert(int(EMITipoMapObjeto::Eje) == NumeroTiposMapObjeto - 1, "kinds 0 to 85");

constexpr bool EsTipoMapObjeto(EMITipoMapObjeto eTipo)
{
    return int(eTipo) >= 0 && int(eTipo) < NumeroTiposMapObjeto;
}

// Written as signed 16-bit numbers, so that Ninguno (-1) is read back as -1.
inline QDataStream &operator<<(QDataStream &flujo, EMITipoMapObjeto const &eTipo)
{
    return flujo << qint16(eTipo);
}

inline QDataStream &operator>>(QDataStream &flujo, EMITipoMapObjeto &eTipo)
{
    qint16 nTipo = -1;
    flujo >> nTipo;
    eTipo = EMITipoMapObjeto(nTipo);
    return flujo;
}

inline uint qHash(EMITipoMapObjeto eTipo, uint nSemilla = 0)
{
    return ::qHash(int(eTipo), nSemilla);
}
