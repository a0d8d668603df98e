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

// Paints each card as the picture of its form, and edits it with the form itself. Pictures are made between paintings, a few at
// a time, and those of the last screens are kept.
class VCCasilleroProDelegate : public QItemDelegate
{
    Q_OBJECT
public:
    // A child of the view. The forms that edit work in the transaction of pControl, which may be null.
    VCCasilleroProDelegate(VCCasilleroProModel *pModelo, QAbstractItemView *pVista, VCPVControl *pControl);
    ~VCCasilleroProDelegate() override;

    void Caduca();                                        // more than their records has changed: all are made anew
    bool HayPendientes() const { return m_reloj.isActive(); }                // cards painted without their picture
    VCPVControlFormulario *GetEditor() const;             // null while none is open
    bool Guarda();                                        // and closes it; false: it could not, and stays open
    void Cierra();                                        // the editor, with what isn't saved in it

    void paint(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    void destroyEditor(QWidget *pEditor, QModelIndex const &index) const override;
    void setEditorData(QWidget *, QModelIndex const &) const override {}
    void setModelData(QWidget *pEditor, QAbstractItemModel *, QModelIndex const &) const override;
    void updateEditorGeometry(QWidget *pEditor, QStyleOptionViewItem const &opcion, QModelIndex const &) const override;

signals:
    void fichaModificada(unsigned int nDir) const;        // by an editor, as the next one
    void fichaBorrada(unsigned int nDir) const;

protected:
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

private:
    struct VCCasilla
    {
        QPixmap dibujo;                                   // null when its form refuses
        QSize size;
        QByteArray registro;                              // as it was painted
        unsigned int nEpoca;
    };

    QPixmap GetDibujo(QModelIndex const &index, QSize const &size) const;
    void HazPendientes();
    bool HazDibujo(unsigned int nLugar);

    VCCasilleroProModel *m_pModelo;                       // not owned, as the next two
    QAbstractItemView *m_pVista;
    VCPVControl *m_pControl;
    std::unique_ptr<VCSelloFormulario> m_pSello;          // made with the first picture
    QCache<unsigned int, VCCasilla> m_casillas;           // by record number; costs are KiB
    unsigned int m_nEpoca = 0;
    mutable QList<unsigned int> m_pendientes;             // places in the list
    mutable QTimer m_reloj;
    bool m_bHaciendo = false;
    mutable QPointer<VCPVControlFormulario> m_pEditor;
};
