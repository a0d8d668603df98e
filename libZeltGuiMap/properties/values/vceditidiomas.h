#pragma once
#include "model/values/vcstringsmapidiomas.h"
#include "shell/browsers/vceditorpopup.h"
#include "shell/itemviews/vcmodel.h"
#include <QItemDelegate>

class VCTableView;

// Model with a row for each language and its text. Texts of other languages stay unchanged.
class VCEditIdiomasModel : public VCModel
{
    Q_OBJECT
public:
    VCEditIdiomasModel(QList<QLocale> const *pIdiomas, VCStringsMapIdiomas *pTextos, QObject *pParent = nullptr);

    int rowCount(QModelIndex const &parent = QModelIndex()) const override { return parent.isValid() ? 0 : m_pIdiomas->size(); }
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    QModelIndex buddy(QModelIndex const &index) const override { return index.siblingAtColumn(1); }

private:
    QList<QLocale> const *m_pIdiomas;                        // not owned, nor is m_pTextos
    VCStringsMapIdiomas *m_pTextos;
};

// In a cell, Return accepts and Escape cancels the whole popup.
class VCEditIdiomasDelegate : public QItemDelegate
{
    Q_OBJECT
public:
    using QItemDelegate::QItemDelegate;

    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

signals:
    void returnPressed();
    void escapePressed();
};

// Popup that edits a copy of the texts of all languages.
class VCEditIdiomas : public VCEditorPopup
{
    Q_OBJECT
public:
    VCEditIdiomas(QList<QLocale> const *pIdiomas, VCStringsMapIdiomas const &textos, QWidget *pParent);

    void SetTextos(VCStringsMapIdiomas const &textos);
    void onAceptar() override { emit idiomasChanged(m_textos); }
    void onCancelar() override { emit idiomasCancel(m_textos); }

public slots:
    void show();                                             // starts editing the text of the current language

signals:
    void idiomasChanged(VCStringsMapIdiomas const &textos);
    void idiomasCancel(VCStringsMapIdiomas const &textos);

private:
    QList<QLocale> const *m_pIdiomas;                        // not owned
    VCStringsMapIdiomas m_textos;
    VCTableView *m_pTabla;
};

// Sets the text of a language, or removes it if szTexto is empty.
void PonTextoIdioma(VCStringsMapIdiomas &textos, int nClave, QString const &szTexto);
