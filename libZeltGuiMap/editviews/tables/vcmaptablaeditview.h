/*
 * Declares the table editor on top of the general tree editor, which supplies the tree, the model
 * pointer and the undo stack. The overrides adapt reset, read-only state and clipboard to tables;
 * the slots serve the toolbar and the popup lists.
 */
#pragma once
#include "editviews/base/vcmapobjetotreeeditview.h"

class VCCeldasTreeView;
class VCMapTablaModel;

// The editor of a table: its fields, indexes, links, updates and triggers.
class VCMapTablaEditView : public VCMapObjetoTreeEditView
{
    Q_OBJECT
public:
    explicit VCMapTablaEditView(VCMapObjeto *pTabla, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    void Reset() override;
    void SetSoloLectura(bool bSoloLectura) override;
    void Cortar() override;
    void Copiar() const override;
    void Pegar(bool bRenombrar) override;
    // Follows the filtered list, so a selection made up of triggers alone can't be copied.
    bool IsCopiarEnabled() const override { return !GetMOSeleccionadosParaCopiar().isEmpty(); }

public slots:
    void onItemActivado(QModelIndex const &index);
    void onNuevoCampo();
    void onNuevoEnlaceMaestro();
    void onNuevoEnlaceEstatica();
    // This slot and the next take an index from the popup list of tables, not one from the tree.
    void onInsertaCampoPunteroMaestro(QModelIndex const &entrada);
    void onInsertaCampoPunteroEstatica(QModelIndex const &entrada);
    void onNuevoIndice();
    void onNuevoIndiceDelCampo();
    void onNuevoActualizacion();
    void onNuevoTrigger();
    void onDeleteObjetoSelect();
    void onPrint();
    void onExportToPDF();

protected:
    void MuestraActual() override;

private:
    void createActionsAndToolbar();
    void CreaListaEnlaces(VCAction *pAction, void (VCMapTablaEditView::*pAlElegir)(QModelIndex const &));
    void MuestraListaEnlaces(VCAction const *pAction, EMITipoMapObjeto eTipo);
    // Returns the table behind the chosen entry, or null if it can't be found.
    VCMapObjeto *CierraListaEnlaces(VCAction const *pAction, EMITipoMapObjeto eTipo, QModelIndex const &entrada);
    // Returns what crea() returned, or null if the change was refused.
    VCMapObjeto *Crea(QAction const *pAction, std::function<VCMapObjeto *()> const &crea);
    QList<VCMapObjeto *> GetMOSeleccionadosParaCopiar() const;
    VCCeldasTreeView *GetCeldas() const;
    VCMapTablaModel *GetModel() const;

    VCAction *m_pActNuevoCampo;
    VCAction *m_pActEnlaceMaestro;
    VCAction *m_pActEnlaceEstatica;
    VCAction *m_pActNuevoIndice;
    VCAction *m_pActIndiceDelCampo;
    VCAction *m_pActActualizacion;
    VCAction *m_pActNuevoTrigger;
    VCAction *m_pActBorrar;
};
