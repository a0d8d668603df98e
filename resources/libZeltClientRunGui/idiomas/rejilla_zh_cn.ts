<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCRejillaModel</name>
    <message>
        <source>...</source>
        <translation>...</translation>
    </message>
    <message>
        <source>%1</source>
        <translation>%1</translation>
    </message>
    <message>
        <source>Alta ficha %1</source>
        <translation>新建记录 %1</translation>
    </message>
    <message>
        <source>Error al dar alta de ficha de: %1</source>
        <translation>无法添加新记录：%1</translation>
    </message>
    <message>
        <source>Error al modificar ficha de: %1</source>
        <translation>无法保存记录：%1</translation>
    </message>
    <message>
        <source>La ficha de %1 está ocupada</source>
        <translation>其他人正在使用 %1 的这条记录</translation>
    </message>
    <message>
        <source>Ficha ocupada</source>
        <translation>记录正在使用中</translation>
    </message>
</context>
<context>
    <name>VCPVControlRejilla</name>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>Del</source>
        <translation>Del</translation>
    </message>
    <message>
        <source>Shift+Ins</source>
        <translation>Shift+Ins</translation>
    </message>
    <message>
        <source>Shift+Enter</source>
        <translation>Shift+Enter</translation>
    </message>
    <message>
        <source>Shift+Return</source>
        <translation>Shift+Return</translation>
    </message>
    <message>
        <source>Shift+Del</source>
        <translation>Shift+Del</translation>
    </message>
    <message>
        <source>Copiando selección...</source>
        <translation>正在复制所选内容…</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
</context>
<context>
    <name>VCRejillaDlg</name>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
</context>
<context>
    <name>QItemDelegate</name>
    <message>
        <source>No</source>
        <translation>否</translation>
    </message>
    <message>
        <source>Si</source>
        <translation>是</translation>
    </message>
</context>
</TS>
