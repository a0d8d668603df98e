#pragma once
#include "editviews/base/objetovivo.h"
#include <QWidget>
#include <memory>

class QUndoCommand;
class QUndoStack;
class VCCtrlBase;

// Shows a form or a section of a report, with a widget for each of its controls. Showing, moving or resizing this widget
// doesn't change any map object. Only the functions under "Changes" do.
class VCContenedorControles : public QWidget
{
    Q_OBJECT
public:
    enum ESubtipoControl { eSinSubtipo, eLayoutHorizontal, eLayoutVertical, eLayoutGrid, eEspaciadorFijo, eEspaciadorExpandible };
    enum EModo { eDiseno, eVista };                      // eVista: as in the client, without visible layouts and spacers

    ~VCContenedorControles() override;

    VCMapObjeto *GetMapObjetoContenedor() const { return m_pMapObjeto; }
    virtual void SetMapObjetoContenedor(VCMapObjeto *pObjeto) = 0;           // creates all controls again
    virtual QIcon GetIconoControl(int nTipo, ESubtipoControl eSubtipo) const = 0;
    virtual void OnControlesChanged() {}
    void SetGridEnabled(bool bGrid);
    bool IsGridEnabled() const { return m_bGrid; }

    // --- Controls. Later ones are on top of earlier ones. ---
    QList<VCCtrlBase *> const &GetControles() const { return m_controles; }
    VCCtrlBase *RenuevaControl(VCCtrlBase *pControl);    // deletes pControl and returns a new one for its object
    void DeleteControl(VCCtrlBase *pControl);            // doesn't delete the map object
    QSize CalculaSizeMin() const;                        // contains all controls

    // --- Changes. All between AbrePaso() and CierraPaso() are one undo step. Without changes there is none. ---
    void SetUndoStack(QUndoStack *pUndoStack) { m_pUndoStack = pUndoStack; }
    void AbrePaso(QUndoCommand *pPaso);
    void AbrePaso(QString const &szTexto);
    void AnotaCambio();
    void CierraPaso();

    EMITipoMapObjeto GetTipoControles() const { return m_eTipoControles; }
    // If the rectangle is very small, only its position is used, and the control gets its preferred size.
    VCCtrlBase *CreaNewControl(QRect rect, int nTipo, ESubtipoControl eSubtipo);
    // Creates the controls that show a field of the table, given its formula. Returns none
    // if no control can show the field.
    QList<VCCtrlBase *> CreaControlesDeCampo(QPoint const &punto, QByteArray const &baFormula, QByteArrayList const &juntos);
    virtual QSize GetSizeMinimo() const { return CalculaSizeMin(); }
    void Redimensiona(QSize const &size);

protected:
    VCContenedorControles(EMITipoMapObjeto eTipoControles, EModo eModo, QWidget *pParent);

    virtual VCCtrlBase *CreaControl(VCMapObjeto *pControl) = 0;
    virtual VCMapObjeto *NewMapControl(int nTipo, ESubtipoControl eSubtipo) = 0;
    virtual QList<VCMapObjeto *> NewMapControlesDeCampo(QPoint const &punto, QByteArray const &baFormula, QByteArrayList const &juntos) = 0;
    virtual void SetAncho(int nAncho) = 0;               // both write into the map object, in pixels
    virtual void SetAlto(int nAlto) = 0;

    void CreaControles();
    void DeleteAllControles();
    void SetColorFondo(QColor const &color);
    void paintEvent(QPaintEvent *pEvento) override;

    VCObjetoVivo m_pMapObjeto;
    const EModo m_eModo;

private:
    VCCtrlBase *MuestraControl(VCMapObjeto *pControl);

    const EMITipoMapObjeto m_eTipoControles;
    QList<VCCtrlBase *> m_controles;                     // owned
    bool m_bGrid = false;
    QUndoStack *m_pUndoStack = nullptr;                  // not owned
    std::unique_ptr<QUndoCommand> m_pPaso;               // open step, until its first change
};
