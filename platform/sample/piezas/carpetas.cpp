/*
 * Moves the objects at the root of a box's project tree into titled folders, with one pass over
 * the root for each row of a table that pairs a folder with its kinds of object. Folders are made
 * on demand, in the order of the rows. An object whose kind is in no row stays at the root.
 */
#include "carpetas.h"
#include "boxes/vcmapcaja.h"

void OrdenaEnCarpetas(VCMapCaja *pCaja)
{
    using T = EMITipoMapObjeto;
    const struct { char const *pszTitulo; quint16 nIcono; QList<T> tipos; } aCarpetas[] = {
        {"Tablas", 34, {T::Tabla, T::TablaEstatica, T::IndiceComplejo}},
        {"Formularios", 35, {T::Formulario, T::FormularioQML}},
        {"Listas", 35, {T::Rejilla, T::TitanGrid, T::Arbol, T::Casillero, T::MultiVista, T::BlocFormularios, T::CoverFlow,
                        T::AlternadorLista, T::ComboBox, T::ListView, T::PVCListaQML, T::Chart, T::Multipanel}},
        {"Búsquedas", 34, {T::Busqueda, T::Lupa, T::Localizador, T::Cesta}},
        {"Procesos", 30, {T::Proceso, T::Funcion, T::TuboLista, T::TuboFicha, T::Cola}},
        {"Informes", 32, {T::Informe, T::ImpresoraLogica}},
        {"Acciones y menús", 35, {T::Action, T::Menu, T::Toolbar}},
        {"Dibujos", 35, {T::Dibujo, T::Svg, T::Svgcontrol}},
        {"Constantes", 34, {T::Constante}},
        {"Conexiones", 30, {T::ProtocoloTCP, T::DispositivoSerie, T::Dll, T::FicheroAdjunto}},
    };
    VCProyectoCarpeta &raiz = pCaja->m_carpetaProyecto;
    int nCarpetas = 0;
    for (auto const &fila : aCarpetas) {
        VCProyectoCarpeta *pCarpeta = nullptr;
        // Goes over a copy of the list, since MoveItemTo takes items out of the root during the
        // loop.
        for (VCProyectoItem const *pItem : QList<VCProyectoItem *>(raiz.GetItems())) {
            if (!fila.tipos.contains(pItem->m_eTipo))
                continue;
            // The folder is made at its first object, so a box without searches gets no Búsquedas,
            // and Procesos then takes position 3 instead of 4.
            if (!pCarpeta) {
                pCarpeta = raiz.NewCarpeta();
                pCarpeta->m_szTitulo = QString::fromUtf8(fila.pszTitulo);
                pCarpeta->m_nIcono = fila.nIcono;
                raiz.MoveCarpetaTo(pCarpeta, &raiz, nCarpetas++);
            }
            raiz.MoveItemTo(pItem->m_eTipo, pItem->m_id, pCarpeta, -1);
        }
    }
}
