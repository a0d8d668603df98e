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

// Edits one line of a process through its model, with a list of commands and an editor for each parameter. The vertical
// form has labels and buttons; the horizontal form fits into a row of the tree.
class VCMapInstruccionEditor : public QWidget
{
    Q_OBJECT
public:
    explicit VCMapInstruccionEditor(Qt::Orientation eOrientacion, QWidget *pParent = nullptr);

    void SetModel(VCMapInstruccionesModel *pModel);      // call only once
    void SetFiltroTeclas(QObject *pFiltro);              // event filter for the command list and all parameter editors
    // Also accepts a proxy's index. Without a line the editor is disabled.
    void SetCurrentModelIndex(QModelIndex const &index);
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
        QLabel *pEtiqueta;                               // null in the horizontal form
    };

    void CreaFormaVertical();
    void MuestraComando(VCMapObjeto *pInstr);
    void BorraDesmapeaParametros();
    void CreaMapeaParametros(int nParametros);
    void GuardaParametros(int nSalvo);
    void MarcaErrores();
    QModelIndex GetCelda(int n) const;                   // cell of parameter n; 0: the command
    QModelIndex GetCelda(QWidget const *pEditor) const;

    void OnComandoSelChanged(int nFila);
    void ConfirmaComando();
    void OnModelDataChanged(QModelIndex const &celda);
    void OnCierraEditor(QWidget *pEditor, QAbstractItemDelegate::EndEditHint eComo);
    void OnFocusChanged();

    VCComboLetras *m_pComando;                           // all widgets and the delegate are children
    VCEditBrowserComandos *m_pBuscador = nullptr;        // null in the horizontal form, like the next two
    VCFrameColor *m_pBanda = nullptr;
    QLabel *m_pAviso = nullptr;                          // shown instead of the parameters if the command isn't allowed there
    QBoxLayout *m_pColumna;
    VCMapDelegate *m_pDelegate;
    QList<Parametro> m_aParametros;
    VCMapInstruccionesModel *m_pModel = nullptr;
    QObject *m_pFiltro = nullptr;
    QPersistentModelIndex m_linea;
    VCObjetoVivo m_pConEditores;                         // the line and the command that the editors were made for
    int m_nComandoEditores = -1;
    bool m_bRefrescando = false;
    bool m_bComandoPendiente = false;                    // a command was typed, but not stored in the line yet
};

// Edits a line in its row of the tree.
class VCMapInstruccionesDelegate : public QItemDelegate
{
    Q_OBJECT
public:
    using QItemDelegate::QItemDelegate;
    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    QSize sizeHint(QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
};
