#pragma once
#include "editviews/base/objetovivo.h"
#include <QWidget>
#include <memory>

class QUndoCommand;
class QUndoStack;
class VCCtrlBase;

// Shows a form or a section of a report, with a widget for each of its controls. Being shown, moved or resized as a widget
// writes nothing into any object: only the operations that say so do.
class VCContenedorControles : public QWidget
{
    Q_OBJECT
public:
    enum ESubtipoControl { eSinSubtipo, eLayoutHorizontal, eLayoutVertical, eLayoutGrid, eEspaciadorFijo, eEspaciadorExpandible };
    enum EModo { eDiseno, eVista };                      // eVista: as it will run, without layouts and spacers to see

    ~VCContenedorControles() override;

    VCMapObjeto *GetMapObjetoContenedor() const { return m_pMapObjeto; }
    virtual void SetMapObjetoContenedor(VCMapObjeto *pObjeto) = 0;           // all controls are made anew
    virtual QIcon GetIconoControl(int nTipo, ESubtipoControl eSubtipo) const = 0;
    virtual void OnControlesChanged() {}
    void SetGridEnabled(bool bGrid);
    bool IsGridEnabled() const { return m_bGrid; }

    // --- Controls, in the order in which they lie on one another ---
    QList<VCCtrlBase *> const &GetControles() const { return m_controles; }
    VCCtrlBase *RenuevaControl(VCCtrlBase *pControl);    // a new one takes its place
    void DeleteControl(VCCtrlBase *pControl);            // not its object
    QSize CalculaSizeMin() const;                        // that holds them all

    // --- Changes. Between AbrePaso and CierraPaso they are one step of the undo stack; without any there is none. ---
    void SetUndoStack(QUndoStack *pUndoStack) { m_pUndoStack = pUndoStack; }
    void AbrePaso(QUndoCommand *pPaso);
    void AbrePaso(QString const &szTexto);
    void AnotaCambio();
    void CierraPaso();

    EMITipoMapObjeto GetTipoControles() const { return m_eTipoControles; }
    // A rectangle too small to be meant gives only the place: the control then takes the size that it prefers.
    VCCtrlBase *CreaNewControl(QRect rect, int nTipo, ESubtipoControl eSubtipo);
    // Those that show a field of the table, by its formula; none where there is no control for it.
    QList<VCCtrlBase *> CreaControlesDeCampo(QPoint const &punto, QByteArray const &baFormula, QByteArrayList const &juntos);
    virtual QSize GetSizeMinimo() const { return CalculaSizeMin(); }
    void Redimensiona(QSize const &size);

protected:
    VCContenedorControles(EMITipoMapObjeto eTipoControles, EModo eModo, QWidget *pParent);

    virtual VCCtrlBase *CreaControl(VCMapObjeto *pControl) = 0;
    virtual VCMapObjeto *NewMapControl(int nTipo, ESubtipoControl eSubtipo) = 0;
    virtual QList<VCMapObjeto *> NewMapControlesDeCampo(QPoint const &punto, QByteArray const &baFormula, QByteArrayList const &juntos) = 0;
    virtual void SetAncho(int nAncho) = 0;               // of the object, in pixels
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
    std::unique_ptr<QUndoCommand> m_pPaso;               // opened, and nothing changed yet
};
