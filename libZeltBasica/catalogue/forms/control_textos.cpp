// The texts and icons of the enumerations of controls.
#include "control.h"
#include "catalogue/reglas.h"

static constexpr char const *aszTiposControl[] = {
    QT_TRANSLATE_NOOP("MapControlTipos", "Dibujo"), QT_TRANSLATE_NOOP("MapControlTipos", "Caja de grupo"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Texto estático"), QT_TRANSLATE_NOOP("MapControlTipos", "Nombre de campo"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Edición alfabética"), QT_TRANSLATE_NOOP("MapControlTipos", "Botón"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Botón de radio"), QT_TRANSLATE_NOOP("MapControlTipos", "Botón de check"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Edición numérica"), QT_TRANSLATE_NOOP("MapControlTipos", "Calendario"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Barra de progreso"), QT_TRANSLATE_NOOP("MapControlTipos", "Deslizador"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Dial"), QT_TRANSLATE_NOOP("MapControlTipos", "Separador de formularios"),
    QT_TRANSLATE_NOOP("MapControlTipos", "ComboBox"), QT_TRANSLATE_NOOP("MapControlTipos", "ListBox"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Vista de datos"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Caja de formularios"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Caja de texto"), QT_TRANSLATE_NOOP("MapControlTipos", "Pelicula"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Visor HTML"), QT_TRANSLATE_NOOP("MapControlTipos", "Objeto dibujo"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Layout"), QT_TRANSLATE_NOOP("MapControlTipos", "Espaciador"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Edición Fecha/Hora"), QT_TRANSLATE_NOOP("MapControlTipos", "Edición Fecha"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Edición Hora"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Caja de texto enriquecido"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Pila de formularios"), QT_TRANSLATE_NOOP("MapControlTipos", "Reloj"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Manómetro"), QT_TRANSLATE_NOOP("MapControlTipos", "Termómetro"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Rueda"), QT_TRANSLATE_NOOP("MapControlTipos", "Imagen Svg"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Botón Svg"), QT_TRANSLATE_NOOP("MapControlTipos", "Interruptor Svg"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Switch Svg"), QT_TRANSLATE_NOOP("MapControlTipos", "Reloj indicador Svg"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Menú arbolado"), QT_TRANSLATE_NOOP("MapControlTipos", "Edición fórmula"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Edición senda de fichero"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Edición senda de directorio"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Splitter"), QT_TRANSLATE_NOOP("MapControlTipos", "Data Catcher Edit"),
    QT_TRANSLATE_NOOP("MapControlTipos", "Tree Widget"), QT_TRANSLATE_NOOP("MapControlTipos", "Área de scroll")
};
const VCTextosEnum _apszMOControlTipos("MapControlTipos", aszTiposControl);

static constexpr char const *aszComandos[] = {
    QT_TRANSLATE_NOOP("MapControlComandos", "Aceptar"), QT_TRANSLATE_NOOP("MapControlComandos", "Cancelar"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Eliminar"), QT_TRANSLATE_NOOP("MapControlComandos", "Alta de maestro"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Edición de maestro"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Localizar maestro"), QT_TRANSLATE_NOOP("MapControlComandos", "Acción"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Menú"), QT_TRANSLATE_NOOP("MapControlComandos", "Ejecutar proceso"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Ejecutar manejador de evento"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Moverse a hermano"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Mostrar subformulario modal"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Mostrar subformulario popup"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Aceptar controlado"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Cancelar controlado"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Eliminar controlado"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Deshacer"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Deshacer controlado"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Mover foco al control siguiente"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Mover foco al control anterior"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Aceptar sin cerrar"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Alta de ficha en tabla de extensión"),
    QT_TRANSLATE_NOOP("MapControlComandos", "Alta controlada de ficha en tabla de extensión")
};
const VCTextosEnum _apszMOControlComandos("MapControlComandos", aszComandos);

static constexpr char const *aszBordes[] = {
    QT_TRANSLATE_NOOP("MapControlBordes", "Ninguno"), QT_TRANSLATE_NOOP("MapControlBordes", "Caja a nivel"),
    QT_TRANSLATE_NOOP("MapControlBordes", "Caja hundido"), QT_TRANSLATE_NOOP("MapControlBordes", "Caja elevado"),
    QT_TRANSLATE_NOOP("MapControlBordes", "Panel a nivel"), QT_TRANSLATE_NOOP("MapControlBordes", "Panel hundido"),
    QT_TRANSLATE_NOOP("MapControlBordes", "Panel elevado"),
    QT_TRANSLATE_NOOP("MapControlBordes", "Con estilo a nivel"),
    QT_TRANSLATE_NOOP("MapControlBordes", "Con estilo hundido"),
    QT_TRANSLATE_NOOP("MapControlBordes", "Con estilo elevado")
};
const VCTextosEnum _apszMOControlBordes("MapControlBordes", aszBordes);

static constexpr char const *aszTiposEspaciador[] = {
    QT_TRANSLATE_NOOP("MapControlTiposEspaciador", "Espaciador fijo"),
    QT_TRANSLATE_NOOP("MapControlTiposEspaciador", "Espaciador expandible")
};
const VCTextosEnum _apszMOControlTiposEspaciador("MapControlTiposEspaciador", aszTiposEspaciador);

static constexpr char const *aszTiposMenuBoton[] = {
    QT_TRANSLATE_NOOP("MapControlTiposMenuBoton", "Ninguno"),
    QT_TRANSLATE_NOOP("MapControlTiposMenuBoton", "Botón izquierda"),
    QT_TRANSLATE_NOOP("MapControlTiposMenuBoton", "Botón derecha"),
    QT_TRANSLATE_NOOP("MapControlTiposMenuBoton", "Botón oculto")
};
const VCTextosEnum _apszMOControlTiposMenuBoton("MapControlTiposMenuBoton", aszTiposMenuBoton);

static constexpr char const *aszModosCarga[] = {
    QT_TRANSLATE_NOOP("MapControlModosCarga", "Al inicializar"),
    QT_TRANSLATE_NOOP("MapControlModosCarga", "Al mostrar la primera vez"),
    QT_TRANSLATE_NOOP("MapControlModosCarga", "Siempre que se muestra")
};
const VCTextosEnum _apszMOControlModosCarga("MapControlModosCarga", aszModosCarga);

static constexpr char const *aszTiposRedimensionEnLayout[] = {
    QT_TRANSLATE_NOOP("MapControlTiposRedimensionEnLayout", "Por defecto"),
    QT_TRANSLATE_NOOP("MapControlTiposRedimensionEnLayout", "Fijo"),
    QT_TRANSLATE_NOOP("MapControlTiposRedimensionEnLayout", "Proporcional")
};
const VCTextosEnum _apszMOControlTiposRedimensionEnLayout("MapControlTiposRedimensionEnLayout",
                                                          aszTiposRedimensionEnLayout);

static constexpr char const *aszBarrasHerramientas[] = {
    QT_TRANSLATE_NOOP("MapControlBarrasHerramientas", "Ninguna"),
    QT_TRANSLATE_NOOP("MapControlBarrasHerramientas", "Texto"),
    QT_TRANSLATE_NOOP("MapControlBarrasHerramientas", "Iconos"),
    QT_TRANSLATE_NOOP("MapControlBarrasHerramientas", "Texto e iconos")
};
const VCTextosEnum _apszMOControlBarrasHerramientas("MapControlBarrasHerramientas", aszBarrasHerramientas);

static constexpr char const *aszBarrasScroll[] = {
    QT_TRANSLATE_NOOP("MapControlBarrasScroll", "Automático"), QT_TRANSLATE_NOOP("MapControlBarrasScroll", "Nunca"),
    QT_TRANSLATE_NOOP("MapControlBarrasScroll", "Siempre")
};
const VCTextosEnum _apszMOControlBarrasScroll("MapControlBarrasScroll", aszBarrasScroll);

static constexpr char const *_apszIcoMOControlTipos[] = {
    "tc_dibujo", "tc_linea", "tc_textoestatico", "tc_nombrecampo", "tc_edicion", "tc_boton", "tc_botonradio",
    "tc_botoncheck", "tc_microscrollers", "tc_calendario", "tc_barraprogreso", "tc_slider", "tc_dial", "tc_tabwidget",
    "tc_combobox", "tc_listbox", "tc_pvcontrol", "tc_toolbox", "tc_textbox", "tc_pelicula", "tc_visorhtml",
    "tc_objetodibujo", "tc_layout", "tc_spacer", "tc_ediciontiempo", "tc_edicionfecha", "tc_edicionhora",
    "tc_richtextbox", "tc_stacked", "tc_reloj", "tc_manometro", "tc_termometro", "tc_rueda", "tc_imagensvg",
    "tc_boton", "tc_botoncheck", "tc_botoncheck", "tc_manometro", "tc_treemenu", "tc_edicionformula",
    "tc_edicionfile", "tc_ediciondir", "tc_splitter", "tc_edicion", "tc_treemenu", "tc_scrollarea"
};
static_assert(std::size(aszTiposControl) == NumeroTiposControl && std::size(_apszIcoMOControlTipos) == NumeroTiposControl,
              "a text and an icon for each kind of control");

QString GetDescripcionTipoControl(EMITipoControl eTipo) { return _apszMOControlTipos.Texto(int(eTipo)); }

void GetMimeSourceIcosTipoControl(EMITipoControl eTipo, QString &szSenda)
{
    PonIconoRecurso(_apszIcoMOControlTipos, int(eTipo), szSenda);
}

QString GetDescripcionComando(EMIComandosControl eComando) { return _apszMOControlComandos.Texto(int(eComando)); }

QString GetDescripcionTipoEspaciadorControl(EMITipoEspaciadorControl eTipo)
{
    return _apszMOControlTiposEspaciador.Texto(int(eTipo));
}

QString GetDescripcionTipoMenuBotonControl(EMITipoMenuBotonControl eTipo)
{
    return _apszMOControlTiposMenuBoton.Texto(int(eTipo));
}

QString GetDescripcionModoCargaControl(EMIModoCargaControl eModo) { return _apszMOControlModosCarga.Texto(int(eModo)); }

void GetMimeSourceIcosTipoEspaciadorControl(EMITipoEspaciadorControl eTipo, QString &szSenda)
{
    static constexpr char const *aszIconos[] = {"tc_spacerhorizontalfijo", "tc_spacerhorizontalexpandible"};
    PonIconoRecurso(aszIconos, int(eTipo), szSenda);
}
