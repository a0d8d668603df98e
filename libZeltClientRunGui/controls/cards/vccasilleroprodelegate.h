#pragma once
#include <QCache>
#include <QItemDelegate>
#include <QPointer>
#include <QTimer>
#include <memory>

class QAbstractItemView;
class VCCasilleroProModel;
class VCPVControl;
class VCPVControlFormulario;
class VCSelloFormulario;

// Paints each card as a picture of its form. To edit a card, shows the form itself. Pictures are drawn between paint
// events, a few at a time. Those of the last screens are cached.
class VCCasilleroProDelegate : public QItemDelegate
{
    Q_OBJECT
public:
    // The delegate is a child of the view. Forms for editing use the transaction of pControl, which may be null.
    VCCasilleroProDelegate(VCCasilleroProModel *pModelo, QAbstractItemView *pVista, VCPVControl *pControl);
    ~VCCasilleroProDelegate() override;

    void Caduca();                                        // draws all pictures again, even if their records haven't changed
    bool HayPendientes() const { return m_reloj.isActive(); }                // true: pictures of shown cards must still be drawn
    VCPVControlFormulario *GetEditor() const;             // null: no editor is open
    bool Guarda();                                        // saves and closes the editor; false: not saved, stays open
    void Cierra();                                        // closes the editor without saving

    void paint(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    void destroyEditor(QWidget *pEditor, QModelIndex const &index) const override;
    void setEditorData(QWidget *, QModelIndex const &) const override {}
    void setModelData(QWidget *pEditor, QAbstractItemModel *, QModelIndex const &) const override;
    void updateEditorGeometry(QWidget *pEditor, QStyleOptionViewItem const &opcion, QModelIndex const &) const override;

signals:
    void fichaModificada(unsigned int nDir) const;        // emitted after changes by an editor; also the next one
    void fichaBorrada(unsigned int nDir) const;

protected:
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

private:
    struct VCCasilla
    {
        QPixmap dibujo;                                   // null: the form has refused
        QSize size;
        QByteArray registro;                              // content of the record when it was painted
        unsigned int nEpoca;
    };

    QPixmap GetDibujo(QModelIndex const &index, QSize const &size) const;
    void HazPendientes();
    bool HazDibujo(unsigned int nLugar);

    VCCasilleroProModel *m_pModelo;                       // not owned, like the next two
    QAbstractItemView *m_pVista;
    VCPVControl *m_pControl;
    std::unique_ptr<VCSelloFormulario> m_pSello;          // created with the first picture
    QCache<unsigned int, VCCasilla> m_casillas;           // by record number; costs are in KiB
    unsigned int m_nEpoca = 0;
    mutable QList<unsigned int> m_pendientes;             // places in the list
    mutable QTimer m_reloj;
    bool m_bHaciendo = false;
    mutable QPointer<VCPVControlFormulario> m_pEditor;
};
