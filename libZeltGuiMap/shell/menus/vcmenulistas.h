#pragma once
#include <QMap>
#include <QMenu>

// Menu with commands for records and lists. Only creates the actions. The view that owns the menu connects
// them, and finds each one with GetAction().
class VCMenuListas : public QMenu
{
    Q_OBJECT
public:
    // Commands for a record, for a list, or for both.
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

    QAction *CreateAction(int nAccion);                  // doesn't add it to the menu
    QAction *GetAction(int nAccion) const { return m_actions.value(nAccion); }       // null if it wasn't created
    void RemoveActionsExtra();                           // removes separators and actions added by others

private:
    QMap<int, QAction *> m_actions;
};
