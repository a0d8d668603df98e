#pragma once
#include <QMap>
#include <QMenu>

// The menus of records and lists. It only makes and arranges the entries: the view that owns it connects each one, which
// it finds by its number.
class VCMenuListas : public QMenu
{
    Q_OBJECT
public:
    // A record's entries, a list's, or both.
    enum ETipoMenu {
        eFicha, eLista, eNavegante, eFichaLista, eFichaListaCestas, eListaCorta, eLista2, eFichaSinIcono, eListaSinIcono,
        eNaveganteSinIcono, eFichaListaCorta, eFichaListaCortaCestas, eCestas
    };
    enum EOpcion : unsigned char {
        eModificarCampos = 1, eExportarXml = 2, eImprimir = 4, eRestaurarConfiguracion = 8, eGuardarConfiguracion = 16, eCopiar = 32
    };
    enum EAccion {
        eAccionAlta, eAccionModificacion, eAccionBaja, eAccionInvertir, eAccionFiltrar, eAccionOrdenar, eAccionPartir,
        eAccionMultipartir, eAccionQuitar, eAccionDuplicados, eAccionModificarCampo, eAccionModificarCampoSi,
        eAccionGenerarVista, eAccionMaestros, eAccionPlurales, eAccionPluralesDeTodos, eAccionSeleccionadasACesta,
        eAccionTodasACesta, eAccionAbrirCestas, eAccionOtroVisor, eAccionExportarXml, eAccionImprimir, eAccionExportarPdf,
        eAccionRestaurarConfiguracion, eAccionGuardarConfiguracion, eAccionCopiar, NumeroAcciones
    };

    VCMenuListas(ETipoMenu eTipo, unsigned char nOpciones, QWidget *pParent);

    QAction *CreateAction(int nAccion);                  // not in the menu yet
    QAction *GetAction(int nAccion) const { return m_actions.value(nAccion); }       // null when the menu hasn't it
    void RemoveActionsExtra();                           // what others have added, and the separators

private:
    QMap<int, QAction *> m_actions;
};
