<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCArbolProModel</name>
    <message>
        <source>Código</source>
        <translation>代码</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>No se han podido leer todas las fichas de %1</source>
        <translation>无法读取 %1 的全部记录</translation>
    </message>
</context>
<context>
    <name>VCCasilleroModel</name>
    <message>
        <source>...</source>
        <translation>...</translation>
    </message>
</context>
<context>
    <name>VCMultiVistaArbolProModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
</context>
<context>
    <name>VCMultiVistaWizard</name>
    <message>
        <source>&lt; &amp;Retroceder</source>
        <translation>&lt; 上一步(&amp;B)</translation>
    </message>
    <message>
        <source>Siguiente &gt;</source>
        <translation>下一步 &gt;</translation>
    </message>
    <message>
        <source>&amp;Finalizar</source>
        <translation>完成(&amp;F)</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
</context>
<context>
    <name>VCNaveganteDlg</name>
    <message>
        <source>Por un esquema</source>
        <translation>通过关系图</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Objetos visuales</source>
        <translation>可视对象</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>maestros</source>
        <translation>主记录</translation>
    </message>
    <message>
        <source>plurales de uno</source>
        <translation>单条记录的明细</translation>
    </message>
    <message>
        <source>plurales de todos</source>
        <translation>全部记录的明细</translation>
    </message>
    <message>
        <source>Navegante %1: %2</source>
        <translation>导航 %1：%2</translation>
    </message>
</context>
<context>
    <name>VCPVControlBlocFormularios</name>
    <message>
        <source>La ficha de %1 tiene cambios.
¿Desea realizar las modificaciones?</source>
        <translation>%1 记录已更改。
是否保存更改？</translation>
    </message>
</context>
<context>
    <name>VCPVControlMultiPanel</name>
    <message>
        <source>La ficha ha sido modificada.
¿Desea guardar los cambios?</source>
        <translation>记录已被修改。
是否保存更改？</translation>
    </message>
    <message>
        <source>Primer panel</source>
        <translation>第一个面板</translation>
    </message>
    <message>
        <source>Panel anterior</source>
        <translation>上一个面板</translation>
    </message>
    <message>
        <source>Panel siguiente</source>
        <translation>下一个面板</translation>
    </message>
    <message>
        <source>Ultimo panel</source>
        <translation>最后一个面板</translation>
    </message>
    <message>
        <source>Lupa automática</source>
        <translation>自动筛选器</translation>
    </message>
    <message>
        <source>%1%</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Ancho ítem:</source>
        <translation>项目宽度：</translation>
    </message>
    <message>
        <source>Alto ítem:</source>
        <translation>项目高度：</translation>
    </message>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
</context>
<context>
    <name>VCPVControlMultiVistaArbol</name>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>Ctrl+Ins</source>
        <translation>Ctrl+Ins</translation>
    </message>
</context>
</TS>
