#pragma once
#include "controls/models/editorescelda.h"
#include <QFont>
#include <QPointer>
#include <QStyledItemDelegate>
#include <memory>

class VCPVControlTitanGrid;

// Base of the advanced grid's delegates. Paints a cell as text over the background that the grid has painted. Writes only
// values that the user has changed, not those that the editor has rounded or limited, or can't show.
class VCTitanGridDelegate : public QStyledItemDelegate
{
    Q_OBJECT
public:
    using QStyledItemDelegate::QStyledItemDelegate;

    void paint(QPainter *pPainter, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    void setEditorData(QWidget *pEditor, QModelIndex const &index) const override;
    void setModelData(QWidget *pEditor, QAbstractItemModel *pModelo, QModelIndex const &index) const override;
    void updateEditorGeometry(QWidget *pEditor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;

protected:
    // Must call cambiado whenever the user changes the value. May return null.
    virtual QWidget *Crea(QWidget *pParent, QModelIndex const &index, std::function<void()> const &cambiado) const = 0;
    virtual void Muestra(QWidget *pEditor, QModelIndex const &index) const = 0;
    virtual QVariant Recoge(QWidget *) const { return QVariant(); }          // invalid: the editor only shows the value
    bool EstaOcupado() const { return m_bOcupado; }
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

private:
    void commitDataEditor(QWidget *pEditor);

    mutable QPointer<QWidget> m_pEditor;                  // the editor that was filled last
    mutable QVariant m_mostrado;                          // the editor's value when it was filled, or last written
    mutable bool m_bOcupado = false;                      // true: a value is being copied between editor and model
};

// Properties of a column that editors of numbers and times need.
struct VCEscalaTitanCol
{
    Qt::Alignment alineacion;
    QFont fuente;
    double dMinimo = 0;
    double dMaximo = 0;

    bool TieneRango() const { return dMinimo != 0 || dMaximo != 0; }
};

class VCTitanGridDelegateEscala : public VCTitanGridDelegate
{
public:
    explicit VCTitanGridDelegateEscala(VCEscalaTitanCol const &escala) : m_escala(escala) {}

protected:
    const VCEscalaTitanCol m_escala;
};

class VCTitanGridDelegateDoubleSpinBox : public VCTitanGridDelegateEscala
{
public:
    VCTitanGridDelegateDoubleSpinBox(VCEscalaTitanCol const &escala, int nDecimales)
        : VCTitanGridDelegateEscala(escala), m_nDecimales(nDecimales) {}
    QString displayText(QVariant const &valor, QLocale const &locale) const override;

protected:
    QWidget *Crea(QWidget *pParent, QModelIndex const &index, std::function<void()> const &cambiado) const override;
    void Muestra(QWidget *pEditor, QModelIndex const &index) const override;
    QVariant Recoge(QWidget *pEditor) const override;

private:
    const int m_nDecimales;
};

class VCTitanGridDelegateSlider : public VCTitanGridDelegateEscala
{
public:
    using VCTitanGridDelegateEscala::VCTitanGridDelegateEscala;

protected:
    QWidget *Crea(QWidget *pParent, QModelIndex const &index, std::function<void()> const &cambiado) const override;
    void Muestra(QWidget *pEditor, QModelIndex const &index) const override;
    QVariant Recoge(QWidget *pEditor) const override;
};

// Shows yes and no as text. The editor is the line of the plain grid.
class VCTitanGridDelegateSiNo : public VCTitanGridDelegate
{
public:
    explicit VCTitanGridDelegateSiNo(VCMapObjeto const *pCampo) : m_pCampo(pCampo) {}
    QString displayText(QVariant const &valor, QLocale const &locale) const override;

protected:
    QWidget *Crea(QWidget *pParent, QModelIndex const &index, std::function<void()> const &cambiado) const override;
    void Muestra(QWidget *pEditor, QModelIndex const &index) const override;
    QVariant Recoge(QWidget *pEditor) const override;

private:
    VCMapObjeto const *m_pCampo;
};

// The next three only show the value.
class VCTitanGridDelegateBarraProgreso : public VCTitanGridDelegateEscala
{
public:
    using VCTitanGridDelegateEscala::VCTitanGridDelegateEscala;

protected:
    QWidget *Crea(QWidget *pParent, QModelIndex const &index, std::function<void()> const &cambiado) const override;
    void Muestra(QWidget *pEditor, QModelIndex const &index) const override;
};

class VCTitanGridDelegateReloj : public VCTitanGridDelegateEscala
{
public:
    using VCTitanGridDelegateEscala::VCTitanGridDelegateEscala;

protected:
    QWidget *Crea(QWidget *pParent, QModelIndex const &index, std::function<void()> const &cambiado) const override;
    void Muestra(QWidget *pEditor, QModelIndex const &index) const override;
};

class VCTitanGridDelegateManometro : public VCTitanGridDelegateEscala
{
public:
    VCTitanGridDelegateManometro(VCEscalaTitanCol const &escala, double dNominal, double dCritico)
        : VCTitanGridDelegateEscala(escala), m_dNominal(dNominal), m_dCritico(dCritico) {}

protected:
    QWidget *Crea(QWidget *pParent, QModelIndex const &index, std::function<void()> const &cambiado) const override;
    void Muestra(QWidget *pEditor, QModelIndex const &index) const override;

private:
    const double m_dNominal;
    const double m_dCritico;
};

// Base of the delegates to choose the record or item that a field points to. Uses an editor of the
// plain grid, with a copy of the row's record.
class VCTitanGridDelegatePuntero : public VCTitanGridDelegate
{
public:
    VCTitanGridDelegatePuntero(VCMapObjeto const *pColumna, VCPVControlTitanGrid *pControl);
    ~VCTitanGridDelegatePuntero() override;

protected:
    virtual EMITipoEditorColumna GetTipoEditor() const = 0;
    virtual VCCeldaEditada GetCelda() const;
    QWidget *Crea(QWidget *pParent, QModelIndex const &index, std::function<void()> const &cambiado) const override;
    void Muestra(QWidget *pEditor, QModelIndex const &index) const override;
    QVariant Recoge(QWidget *pEditor) const override;

    VCMapObjeto const *m_pColumna;

private:
    VCPVControlTitanGrid *m_pControl;
    std::unique_ptr<VCClientFicha> m_pFicha;
};

class VCTitanGridDelegateEditMaestro : public VCTitanGridDelegatePuntero
{
public:
    using VCTitanGridDelegatePuntero::VCTitanGridDelegatePuntero;
    void setModelData(QWidget *pEditor, QAbstractItemModel *pModelo, QModelIndex const &index) const override;

protected:
    EMITipoEditorColumna GetTipoEditor() const override;
    VCCeldaEditada GetCelda() const override;
    QWidget *Crea(QWidget *pParent, QModelIndex const &index, std::function<void()> const &cambiado) const override;
};

class VCTitanGridDelegateComboBoxMaestroEstatica : public VCTitanGridDelegatePuntero
{
public:
    using VCTitanGridDelegatePuntero::VCTitanGridDelegatePuntero;

protected:
    EMITipoEditorColumna GetTipoEditor() const override;
};

class VCTitanGridDelegateComboBoxMaestro : public VCTitanGridDelegateComboBoxMaestroEstatica
{
public:
    using VCTitanGridDelegateComboBoxMaestroEstatica::VCTitanGridDelegateComboBoxMaestroEstatica;

protected:
    QWidget *Crea(QWidget *pParent, QModelIndex const &index, std::function<void()> const &cambiado) const override;
};

// The editor is a view of the row's record, created from the objects that the column names.
class VCTitanGridDelegateVistaDatos : public VCTitanGridDelegate
{
public:
    VCTitanGridDelegateVistaDatos(VCMapObjeto const *pColumna, VCPVControlTitanGrid *pControl)
        : m_pColumna(pColumna), m_pControl(pControl) {}
    void setModelData(QWidget *pEditor, QAbstractItemModel *pModelo, QModelIndex const &index) const override;

protected:
    QWidget *Crea(QWidget *pParent, QModelIndex const &index, std::function<void()> const &cambiado) const override;
    void Muestra(QWidget *, QModelIndex const &) const override {}           // Crea() has created the view for this record

private:
    VCMapObjeto const *m_pColumna;
    VCPVControlTitanGrid *m_pControl;
};
