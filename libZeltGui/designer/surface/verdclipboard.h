#pragma once
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "report/items/veradizoitem.h"
#include <QSet>
#include <memory>

class VERadizoLabelItem;
class VERDSectionScene;

// Writes the selected items for the designer's own clipboard: a report document with an
// element "copy", which contains the items.
class VERDXMLCopyWriter : public VERadizoXMLWriter
{
public:
    VERDXMLCopyWriter(VERadizoSection *section, QString *target) : VERadizoXMLWriter(target), m_section(section) { }

    void writeReport() override;
    void writeItems(VERadizoSection *section) override; // only selected items

private:
    VERadizoSection *m_section;
};

// Writes a single item.
class VERDXMLItemWriter : public VERadizoXMLWriter
{
public:
    VERDXMLItemWriter(VERadizoItem *item, QString *target) : VERadizoXMLWriter(target), m_item(item) { }

    void writeReport() override;

private:
    VERadizoItem *m_item;
};

// Reads what these writers have written. The language that the designer shows makes no difference.
class VERDXMLPieceReader : public VERadizoXMLReader
{
public:
    void init() override { }
    QString languageOfPlainText() const override { return QStringLiteral("00"); }
};

class VERDXMLItemReader : public VERDXMLPieceReader
{
public:
    std::unique_ptr<VERadizoItem> takeItem() { return std::move(m_item); }

    void readReport() override;
    void addItem(VERadizoItem *item, VERadizoSection *) override { m_item.reset(item); }

private:
    std::unique_ptr<VERadizoItem> m_item;
};

// Inserts each item with a command on the undo stack. The item gets a new ID, is moved by one grid step, and is selected.
class VERDXMLCopyReader : public VERDXMLPieceReader
{
public:
    explicit VERDXMLCopyReader(VERDSectionScene *scene) : m_scene(scene) { }

    void readReport() override;
    void afterReadItem(VERadizoItem *item) override;
    void addItem(VERadizoItem *item, VERadizoSection *) override;
    void afterAddItem(VERadizoItem *item) override;

private:
    void takeForeignText(VERadizoLabelItem *label);

    VERDSectionScene *m_scene;
    QSet<QString> m_usedIds;
};
