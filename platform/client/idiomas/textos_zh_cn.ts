<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Pellow</name>
    <message>
        <source>Elija la aplicación</source>
        <translation>选择应用</translation>
    </message>
    <message>
        <source>El usuario %1 no tiene ninguna aplicación en %2</source>
        <translation>用户 %1 在 %2 上没有应用</translation>
    </message>
    <message>
        <source>Abriendo %1</source>
        <translation>正在打开 %1</translation>
    </message>
    <message>
        <source>No se ha podido abrir %1</source>
        <translation>无法打开 %1</translation>
    </message>
    <message>
        <source>Debe cambiar la contraseña</source>
        <translation>您必须更改密码</translation>
    </message>
</context>
<context>
    <name>VCVentanaCliente</name>
    <message>
        <source>No hay fichas en %1</source>
        <translation>%1 中没有记录</translation>
    </message>
    <message>
        <source>Buscar por &amp;palabras...</source>
        <translation>按单词查找(&amp;P)...</translation>
    </message>
    <message>
        <source>Buscar por &amp;trozos de palabras...</source>
        <translation>按单词片段查找(&amp;T)...</translation>
    </message>
    <message>
        <source>&amp;Ver todos los campos de la lista</source>
        <translation>显示列表的所有字段(&amp;V)</translation>
    </message>
    <message>
        <source>Multipartir</source>
        <translation>拆分为多个</translation>
    </message>
    <message>
        <source>Se abrirán %1 vistas. ¿Continuar?</source>
        <translation>将打开 %1 个视图。是否继续？</translation>
    </message>
    <message>
        <source>Campos duplicados</source>
        <translation>重复字段</translation>
    </message>
    <message>
        <source>duplicados</source>
        <translation>重复项</translation>
    </message>
    <message>
        <source>Ninguna ficha repite el contenido de ese campo</source>
        <translation>没有记录在该字段中内容重复</translation>
    </message>
    <message>
        <source>No hay otro visor de %1</source>
        <translation>没有 %1 的其他视图</translation>
    </message>
    <message>
        <source>Generar vista con otro visor</source>
        <translation>用其他方式查看</translation>
    </message>
    <message>
        <source>Abra antes una lista de fichas</source>
        <translation>请先打开一个记录列表</translation>
    </message>
    <message>
        <source>La tabla %1 no tiene un índice para esta búsqueda</source>
        <translation>表 %1 没有用于此查找的索引</translation>
    </message>
    <message>
        <source>Seleccione antes una ficha</source>
        <translation>请先选择一条记录</translation>
    </message>
    <message>
        <source>Plurales</source>
        <translation>明细</translation>
    </message>
    <message>
        <source>Ver los dibujos de la lista en carr&amp;usel...</source>
        <translation>以封面流查看列表的图片(&amp;F)...</translation>
    </message>
    <message>
        <source>Dibujos</source>
        <translation>图片</translation>
    </message>
    <message>
        <source>Dibujos o textos</source>
        <translation>图片或文本</translation>
    </message>
    <message>
        <source>Ver la lista con sus p&amp;lurales...</source>
        <translation>显示列表及其明细(&amp;M)...</translation>
    </message>
    <message>
        <source>Ver los &amp;dibujos o textos de la lista...</source>
        <translation>显示列表的图片或文本(&amp;D)...</translation>
    </message>
    <message>
        <source>P&amp;rocesos, colas y servicios</source>
        <translation>过程、队列和服务(&amp;R)</translation>
    </message>
    <message>
        <source>Caché de &amp;fichas...</source>
        <translation>记录缓存(&amp;H)...</translation>
    </message>
    <message>
        <source>Hay procesos en segundo plano. El programa se cerrará cuando terminen.</source>
        <translation>有过程正在后台运行。程序将在它们结束后关闭。</translation>
    </message>
    <message>
        <source>Si los detiene se deshará lo que tengan a medias, y los que esperan en una cola no se ejecutarán.</source>
        <translation>如果停止它们，未完成的工作将被撤销，队列中等待的过程将不会执行。</translation>
    </message>
    <message>
        <source>&amp;Detener y salir</source>
        <translation>停止并退出(&amp;S)</translation>
    </message>
    <message>
        <source>El servidor %1 no responde</source>
        <translation>服务器 %1 无响应</translation>
    </message>
    <message>
        <source>Servidor: &lt;b&gt;%1&lt;/b&gt;</source>
        <translation>服务器：&lt;b&gt;%1&lt;/b&gt;</translation>
    </message>
    <message>
        <source>Calculadora</source>
        <translation>计算器</translation>
    </message>
    <message>
        <source>&amp;Calculadora</source>
        <translation>计算器(&amp;C)</translation>
    </message>
    <message>
        <source>&amp;Acerca de...</source>
        <translation>关于(&amp;A)...</translation>
    </message>
    <message>
        <source>&amp;Herramientas</source>
        <translation>工具(&amp;O)</translation>
    </message>
    <message>
        <source>&amp;Impresoras lógicas...</source>
        <translation>逻辑打印机(&amp;L)...</translation>
    </message>
    <message>
        <source>Cambiar la c&amp;ontraseña...</source>
        <translation>修改密码(&amp;O)...</translation>
    </message>
    <message>
        <source>Este programa no ofrece &quot;%1&quot;</source>
        <translation>本程序不提供“%1”</translation>
    </message>
    <message>
        <source>Página web</source>
        <translation>网页</translation>
    </message>
    <message>
        <source>&quot;%1&quot; trabaja con una lista o una ficha abierta</source>
        <translation>“%1”需要打开列表或记录</translation>
    </message>
</context>
</TS>
