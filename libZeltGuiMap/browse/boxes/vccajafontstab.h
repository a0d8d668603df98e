/*
 * Declares the font page, whose table holds the fonts themselves, so a row number is what
 * identifies a font between calls.
 */
#pragma once
#include <QMap>
#include <QWidget>

class QLabel;
class QPushButton;
class QTableWidget;
class QTableWidgetItem;

// The page of VCCajaDialog with the named fonts.
class VCCajaFontsTab : public QWidget
{
    Q_OBJECT
public:
    explicit VCCajaFontsTab(QWidget *pParent = nullptr);

    int AddFontItem(QString const &szKey, QFont const &font);            // returns the row
    void SetFonts(QMapIterator<QString, QFont> &fuentes);
    // Row numbers hold until a row is deleted.
    QString GetFontKeyAt(int nFila) const;
    QStringList GetClaves() const;
    QFont GetFontAt(int nFila) const;
    int BuscaKey(QString const &szKey) const;                            // the first row, or -1
    void EnDisableControles();

    QTableWidget *m_pTabla;

public slots:
    void onAddFont();
    void onDelFont();
    void onFontSelChanged(int nRowCur, int nColCur, int nRowPrev, int nColPrev);
    void onItemTextChanged(QTableWidgetItem *pItem);
    void onItemActivated(QTableWidgetItem *pItem);

private:
    // Columns of m_pTabla, in the order of its header labels.
    enum EColumna { eClave, eFuente };

    // Sample text in the font of the current row.
    QLabel *m_pMuestra;
    QPushButton *m_pEliminar;
    // True while AddFontItem() fills a row, which silences onItemTextChanged().
    bool m_bLlenando = false;
};
