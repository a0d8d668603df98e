#pragma once
#include "editviews/base/objetovivo.h"
#include <QItemDelegate>
#include <QPersistentModelIndex>
#include <QWidget>

class QBoxLayout;
class QLabel;
class VCComboLetras;
class VCEditBrowserComandos;
class VCFrameColor;
class VCMapDelegate;
class VCMapInstruccionesModel;

// Edits one line of a process through its model: the command, and an editor for each parameter that this has.
// Vertical it has labels and buttons; horizontal it fits in a row of the tree.
class VCMapInstruccionEditor : public QWidget
{
    Q_OBJECT
public:
    explicit VCMapInstruccionEditor(Qt::Orientation eOrientacion, QWidget *pParent = nullptr);

    void SetModel(VCMapInstruccionesModel *pModel);      // once
    void SetFiltroTeclas(QObject *pFiltro);              // sees the events of the chooser and of every editor first
    void SetCurrentModelIndex(QModelIndex const &index); // also of a proxy; the panel is disabled unless it is a line
    void SeleccionaComando(int nComando);
    VCMapObjeto *GetInstruccionActual() const;
    QWidget *GetEditorParametro(int n) const;            // 1 to 6; null without one

    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

signals:
    void ayudaPedida();

protected:
    bool focusNextPrevChild(bool bSiguiente) override;

private:
    struct Parametro
    {
        int n;
        QWidget *pEditor;
        QLabel *pEtiqueta;                               // null in a row
    };

    void CreaFormaVertical();
    void MuestraComando(VCMapObjeto *pInstr);
    void BorraDesmapeaParametros();
    void CreaMapeaParametros(int nParametros);
    void GuardaParametros(int nSalvo);
    void MarcaErrores();
    QModelIndex GetCelda(int n) const;                   // of a parameter; 0 is the command
    QModelIndex GetCelda(QWidget const *pEditor) const;

    void OnComandoSelChanged(int nFila);
    void ConfirmaComando();
    void OnModelDataChanged(QModelIndex const &celda);
    void OnCierraEditor(QWidget *pEditor, QAbstractItemDelegate::EndEditHint eComo);
    void OnFocusChanged();

    VCComboLetras *m_pComando;                           // all widgets and the delegate are children
    VCEditBrowserComandos *m_pBuscador = nullptr;        // this and the next two: only when vertical
    VCFrameColor *m_pBanda = nullptr;
    QLabel *m_pAviso = nullptr;                          // in place of the parameters of a command that may not stand there
    QBoxLayout *m_pColumna;
    VCMapDelegate *m_pDelegate;
    QList<Parametro> m_aParametros;
    VCMapInstruccionesModel *m_pModel = nullptr;
    QObject *m_pFiltro = nullptr;
    QPersistentModelIndex m_linea;
    VCObjetoVivo m_pConEditores;                         // the line and the command that the editors were made for
    int m_nComandoEditores = -1;
    bool m_bRefrescando = false;
    bool m_bComandoPendiente = false;                    // typed, and not yet the line's
};

// Edits a line in its own row.
class VCMapInstruccionesDelegate : public QItemDelegate
{
    Q_OBJECT
public:
    using QItemDelegate::QItemDelegate;
    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    QSize sizeHint(QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
};
