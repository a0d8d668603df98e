<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Conexión con servidor</source>
        <translation>无法连接服务器</translation>
    </message>
    <message>
        <source>Dirección krtl incorrecta</source>
        <translation>krtl 地址不正确</translation>
    </message>
    <message>
        <source>Usuario/contraseña incorrectos</source>
        <translation>用户名或密码错误</translation>
    </message>
    <message>
        <source>Ya está conectado al servidor %1</source>
        <translation>已连接到服务器 %1</translation>
    </message>
    <message>
        <source>Esta versión está anticuada. Actualiza a la nueva versión</source>
        <translation>此版本已过时，请更新到新版本</translation>
    </message>
    <message>
        <source>Estás usando una versión diferente de la del servidor</source>
        <translation>您使用的版本与服务器不同</translation>
    </message>
    <message>
        <source>Bloqueo de contraseña. Espere y reintente</source>
        <translation>密码已暂时锁定，请稍后重试</translation>
    </message>
    <message>
        <source>Cambiar contraseña</source>
        <translation>更改密码</translation>
    </message>
    <message>
        <source>&lt;qt&gt;Introducir la nueva contraseña&lt;/qt&gt;</source>
        <translation>&lt;qt&gt;请输入新密码&lt;/qt&gt;</translation>
    </message>
    <message>
        <source>La contraseña ha sido modificada</source>
        <translation>密码已更改</translation>
    </message>
    <message>
        <source>Cambio de contraseña cancelado</source>
        <translation>已取消更改密码</translation>
    </message>
    <message>
        <source>No se ha podido modificar la contraseña, verifique que cumple las políticas de seguridad establecidas</source>
        <translation>无法更改密码，请确认其符合安全策略</translation>
    </message>
    <message>
        <source>No se ha podido modificar la contraseña, verifique que introduce la contraseña actual correcta</source>
        <translation>无法更改密码，请确认当前密码输入正确</translation>
    </message>
</context>
<context>
    <name>StockAction</name>
    <message>
        <source>Alta de ficha</source>
        <translation>新增记录</translation>
    </message>
    <message>
        <source>Modificación de ficha</source>
        <translation>编辑记录</translation>
    </message>
    <message>
        <source>Baja de ficha</source>
        <translation>删除记录</translation>
    </message>
    <message>
        <source>Invertir</source>
        <translation>反转</translation>
    </message>
    <message>
        <source>Filtrar...</source>
        <translation>筛选...</translation>
    </message>
    <message>
        <source>Ordenar...</source>
        <translation>排序...</translation>
    </message>
    <message>
        <source>Partir</source>
        <translation>拆分</translation>
    </message>
    <message>
        <source>Multipartir...</source>
        <translation>拆分为多个...</translation>
    </message>
    <message>
        <source>Quitar de la lista el seleccionado</source>
        <translation>从列表中移除所选项</translation>
    </message>
    <message>
        <source>Campos duplicados...</source>
        <translation>重复字段...</translation>
    </message>
    <message>
        <source>Modificar campo...</source>
        <translation>修改字段...</translation>
    </message>
    <message>
        <source>Modificar campo condicionado...</source>
        <translation>按条件修改字段...</translation>
    </message>
    <message>
        <source>Generar vista con los seleccionados</source>
        <translation>在新视图中打开所选记录</translation>
    </message>
    <message>
        <source>Maestros...</source>
        <translation>主记录...</translation>
    </message>
    <message>
        <source>Plurales...</source>
        <translation>明细...</translation>
    </message>
    <message>
        <source>Plurales de todos...</source>
        <translation>全部明细...</translation>
    </message>
    <message>
        <source>TAB</source>
        <translation>标签页</translation>
    </message>
    <message>
        <source>MDI</source>
        <translation>MDI</translation>
    </message>
    <message>
        <source>SDI</source>
        <translation>SDI</translation>
    </message>
    <message>
        <source>Cascada</source>
        <translation>层叠</translation>
    </message>
    <message>
        <source>Mosaico</source>
        <translation>平铺</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>下一个</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>上一个</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
    <message>
        <source>Cerrar todas</source>
        <translation>全部关闭</translation>
    </message>
    <message>
        <source>Pantalla completa</source>
        <translation>全屏</translation>
    </message>
    <message>
        <source>Generar vista con otro visor...</source>
        <translation>用其他方式查看...</translation>
    </message>
</context>
<context>
    <name>VCApplicationMap</name>
    <message>
        <source>Error</source>
        <translation>错误</translation>
    </message>
</context>
<context>
    <name>VCCambiarPasswordDlg</name>
    <message>
        <source>Actual</source>
        <translation>当前密码</translation>
    </message>
    <message>
        <source>Nueva</source>
        <translation>新密码</translation>
    </message>
    <message>
        <source>Repetir</source>
        <translation>重复</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>La contraseña nueva es idéntica a la actual</source>
        <translation>新密码与当前密码相同</translation>
    </message>
    <message>
        <source>Error de confirmación de nueva contraseña.

En &quot;Repetir contraseña&quot; debe introducir lo mismo que en &quot;Nueva contraseña&quot;</source>
        <translation>新密码确认错误。

“重复”中输入的内容必须与“新密码”相同</translation>
    </message>
    <message>
        <source>Usuario</source>
        <translation>用户</translation>
    </message>
</context>
<context>
    <name>VCDlgServerConnect</name>
    <message>
        <source>Conexión a servidor</source>
        <translation>连接服务器</translation>
    </message>
    <message>
        <source>Servidor:</source>
        <translation>服务器：</translation>
    </message>
    <message>
        <source>Usuario:</source>
        <translation>用户：</translation>
    </message>
    <message>
        <source>Contraseña:</source>
        <translation>密码：</translation>
    </message>
    <message>
        <source>Conectar</source>
        <translation>连接</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Conectando...</source>
        <translation>正在连接...</translation>
    </message>
    <message>
        <source>Conectado</source>
        <translation>已连接</translation>
    </message>
    <message>
        <source>Error: %1</source>
        <translation>错误：%1</translation>
    </message>
    <message>
        <source>. &lt;a href=&quot;%1&quot;&gt;Encontrados errores TLS/SSL&lt;/a&gt;</source>
        <translation>。&lt;a href=&quot;%1&quot;&gt;发现 TLS/SSL 错误&lt;/a&gt;</translation>
    </message>
    <message>
        <source>. No responde en esa dirección</source>
        <translation>。该地址没有响应</translation>
    </message>
    <message>
        <source>Encontrados errores TLS/SSL en la conexión con %1:&lt;ul&gt;</source>
        <translation>与 %1 的连接中发现 TLS/SSL 错误：&lt;ul&gt;</translation>
    </message>
    <message>
        <source>Huella SHA-256 del certificado: %1</source>
        <translation>证书的 SHA-256 指纹：%1</translation>
    </message>
    <message>
        <source>&lt;/ul&gt;¿Desea añadir una excepción de seguridad para el servidor %1?</source>
        <translation>&lt;/ul&gt;是否为服务器 %1 添加安全例外？</translation>
    </message>
    <message>
        <source>Errores TLS/SSL</source>
        <translation>TLS/SSL 错误</translation>
    </message>
    <message>
        <source>. Encontrados errores TLS/SSL</source>
        <translation>。发现 TLS/SSL 错误</translation>
    </message>
    <message>
        <source>La página de entrada %1 no es un fichero ni viene por https</source>
        <translation>登录页面 %1 既不是文件也不通过 https 提供</translation>
    </message>
</context>
<context>
    <name>VCMailDlg</name>
    <message>
        <source>Mensajes y alertas</source>
        <translation>消息和警报</translation>
    </message>
    <message>
        <source>No hay ningún usuario &quot;%1&quot;</source>
        <translation>没有用户“%1”</translation>
    </message>
    <message>
        <source>Nuevo mensaje</source>
        <translation>新建消息</translation>
    </message>
    <message>
        <source>Responder</source>
        <translation>回复</translation>
    </message>
    <message>
        <source>Salir de mensajes</source>
        <translation>关闭消息</translation>
    </message>
    <message>
        <source>Recibidos</source>
        <translation>已收到</translation>
    </message>
    <message>
        <source>Leídos</source>
        <translation>已读</translation>
    </message>
    <message>
        <source>Pendientes</source>
        <translation>待发送</translation>
    </message>
    <message>
        <source>Enviados</source>
        <translation>已发送</translation>
    </message>
</context>
<context>
    <name>VCMailEditDlg</name>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Mensaje / Alerta</source>
        <translation>消息 / 警报</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>普通</translation>
    </message>
    <message>
        <source>Atención</source>
        <translation>注意</translation>
    </message>
    <message>
        <source>Alerta</source>
        <translation>警报</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Remitente:</source>
        <translation>发件人：</translation>
    </message>
    <message>
        <source>Destinatario:</source>
        <translation>收件人：</translation>
    </message>
    <message>
        <source>Asunto:</source>
        <translation>主题：</translation>
    </message>
    <message>
        <source>Mensaje:</source>
        <translation>内容：</translation>
    </message>
</context>
<context>
    <name>VCMailModel</name>
    <message>
        <source>Remitente</source>
        <translation>发件人</translation>
    </message>
    <message>
        <source>Destinatario</source>
        <translation>收件人</translation>
    </message>
    <message>
        <source>Asunto</source>
        <translation>主题</translation>
    </message>
    <message>
        <source>Mensaje</source>
        <translation>内容</translation>
    </message>
    <message>
        <source>Fecha/Hora</source>
        <translation>日期/时间</translation>
    </message>
</context>
<context>
    <name>VCMainWindowDezAzodaz</name>
    <message>
        <source>&amp;Ventana</source>
        <translation>窗口(&amp;W)</translation>
    </message>
    <message>
        <source>&amp;TAB</source>
        <translation>标签页(&amp;T)</translation>
    </message>
    <message>
        <source>&amp;MDI</source>
        <translation>&amp;MDI</translation>
    </message>
    <message>
        <source>&amp;SDI</source>
        <translation>&amp;SDI</translation>
    </message>
    <message>
        <source>&amp;Cascada</source>
        <translation>层叠(&amp;C)</translation>
    </message>
    <message>
        <source>&amp;Mosaico</source>
        <translation>平铺(&amp;I)</translation>
    </message>
    <message>
        <source>&amp;Siguiente</source>
        <translation>下一个(&amp;N)</translation>
    </message>
    <message>
        <source>&amp;Anterior</source>
        <translation>上一个(&amp;P)</translation>
    </message>
    <message>
        <source>&amp;Cerrar</source>
        <translation>关闭(&amp;R)</translation>
    </message>
    <message>
        <source>&amp;Cerrar todas</source>
        <translation>全部关闭(&amp;L)</translation>
    </message>
    <message>
        <source>&amp;%1 %2</source>
        <translation>&amp;%1 %2</translation>
    </message>
    <message>
        <source>%1 %2</source>
        <translation>%1 %2</translation>
    </message>
</context>
<context>
    <name>VCMainWindowMap</name>
    <message>
        <source>Abrir nueva ventana</source>
        <translation>打开新窗口</translation>
    </message>
    <message>
        <source>%1, %2</source>
        <translation>%1，%2</translation>
    </message>
    <message>
        <source>Idiomas</source>
        <translation>语言</translation>
    </message>
    <message>
        <source>Sistema (%1)%2</source>
        <translation>系统 (%1)%2</translation>
    </message>
    <message>
        <source> Unavailable</source>
        <translation> 不可用</translation>
    </message>
    <message>
        <source>Debe reiniciar la aplicación para que el cambio surta efecto</source>
        <translation>请重新启动应用以使更改生效</translation>
    </message>
    <message>
        <source>Mensajes y alertas</source>
        <translation>消息和警报</translation>
    </message>
    <message>
        <source>Púlseme para ver los mensajes recibidos</source>
        <translation>点击查看收到的消息</translation>
    </message>
    <message>
        <source>Alerta recibida</source>
        <translation>收到警报</translation>
    </message>
</context>
<context>
    <name>VCMenuListas</name>
    <message>
        <source>&amp;Alta de ficha</source>
        <translation>新增记录(&amp;A)</translation>
    </message>
    <message>
        <source>Permite dar de alta una ficha de la tabla seleccionada</source>
        <translation>在所选表中新增记录</translation>
    </message>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>&amp;Modificación de ficha</source>
        <translation>编辑记录(&amp;M)</translation>
    </message>
    <message>
        <source>Permite modificar una ficha de la tabla seleccionada</source>
        <translation>修改所选表的记录</translation>
    </message>
    <message>
        <source>&amp;Baja de ficha</source>
        <translation>删除记录(&amp;B)</translation>
    </message>
    <message>
        <source>Permite dar de baja las fichas seleccionadas de la tabla seleccionada</source>
        <translation>从所选表中删除所选记录</translation>
    </message>
    <message>
        <source>&amp;Invertir</source>
        <translation>反转(&amp;I)</translation>
    </message>
    <message>
        <source>Invertir</source>
        <translation>反转</translation>
    </message>
    <message>
        <source>Invierte registros de una lista</source>
        <translation>反转列表记录</translation>
    </message>
    <message>
        <source>&amp;Filtrar</source>
        <translation>筛选(&amp;F)</translation>
    </message>
    <message>
        <source>Filtrar</source>
        <translation>筛选</translation>
    </message>
    <message>
        <source>Filtra registros de una lista</source>
        <translation>筛选列表记录</translation>
    </message>
    <message>
        <source>Ctrl+F3</source>
        <translation>Ctrl+F3</translation>
    </message>
    <message>
        <source>&amp;Ordenar</source>
        <translation>排序(&amp;O)</translation>
    </message>
    <message>
        <source>Ordenar</source>
        <translation>排序</translation>
    </message>
    <message>
        <source>Ordena registros de una lista</source>
        <translation>对列表记录排序</translation>
    </message>
    <message>
        <source>&amp;Partir</source>
        <translation>拆分(&amp;S)</translation>
    </message>
    <message>
        <source>Partir</source>
        <translation>拆分</translation>
    </message>
    <message>
        <source>Parte la lista en dos sublistas</source>
        <translation>将列表拆分为两个</translation>
    </message>
    <message>
        <source>Ctrl+F5</source>
        <translation>Ctrl+F5</translation>
    </message>
    <message>
        <source>&amp;Multipartir</source>
        <translation>拆分为多个(&amp;T)</translation>
    </message>
    <message>
        <source>Multipartir</source>
        <translation>拆分为多个</translation>
    </message>
    <message>
        <source>Multiparte la lista en varias sublistas</source>
        <translation>将列表拆分为多个</translation>
    </message>
    <message>
        <source>Q&amp;uitar de la lista el seleccionado</source>
        <translation>从列表中移除所选项(&amp;U)</translation>
    </message>
    <message>
        <source>Quitar de la lista</source>
        <translation>从列表中移除</translation>
    </message>
    <message>
        <source>Quita de la lista el elemento seleccionado</source>
        <translation>从列表中移除所选项</translation>
    </message>
    <message>
        <source>&amp;Campos duplicados...</source>
        <translation>重复字段(&amp;D)...</translation>
    </message>
    <message>
        <source>Campos duplicados</source>
        <translation>重复字段</translation>
    </message>
    <message>
        <source>Crea una lista con los que tengan un campo idéntico</source>
        <translation>列出某字段相同的记录</translation>
    </message>
    <message>
        <source>&amp;Modificar campo...</source>
        <translation>修改字段(&amp;H)...</translation>
    </message>
    <message>
        <source>Modificar campo</source>
        <translation>修改字段</translation>
    </message>
    <message>
        <source>Modifica un campo en todas las fichas de la lista</source>
        <translation>修改列表中所有记录的字段</translation>
    </message>
    <message>
        <source>M&amp;odificar campo si...</source>
        <translation>按条件修改字段(&amp;J)...</translation>
    </message>
    <message>
        <source>Modifica un campo en todas las fichas de la lista que cumplan una condición</source>
        <translation>修改列表中符合条件的所有记录的字段</translation>
    </message>
    <message>
        <source>&amp;Generar vista con los seleccionados</source>
        <translation>在新视图中打开所选记录(&amp;G)</translation>
    </message>
    <message>
        <source>Generar vista con los seleccionados</source>
        <translation>在新视图中打开所选记录</translation>
    </message>
    <message>
        <source>Genera vista con los registros seleccionados</source>
        <translation>在新视图中打开所选记录</translation>
    </message>
    <message>
        <source>&amp;Maestros...</source>
        <translation>主记录(&amp;M)...</translation>
    </message>
    <message>
        <source>Crea una nueva lista con las fichas de los maestros</source>
        <translation>列出主记录</translation>
    </message>
    <message>
        <source>&amp;Plurales</source>
        <translation>明细(&amp;P)</translation>
    </message>
    <message>
        <source>Presenta plurales de la ficha</source>
        <translation>显示记录的明细</translation>
    </message>
    <message>
        <source>F4</source>
        <translation>F4</translation>
    </message>
    <message>
        <source>Plurales de &amp;todos...</source>
        <translation>全部明细(&amp;T)...</translation>
    </message>
    <message>
        <source>Presenta plurales de todas las fichas</source>
        <translation>显示所有记录的明细</translation>
    </message>
    <message>
        <source>Enviar seleccionadas a la cesta</source>
        <translation>将所选记录放入收集篮</translation>
    </message>
    <message>
        <source>Envía las fichas seleccionadas a la cesta</source>
        <translation>将所选记录放入收集篮</translation>
    </message>
    <message>
        <source>Enviar todas a la cesta</source>
        <translation>全部放入收集篮</translation>
    </message>
    <message>
        <source>Envía todas las fichas de la lista a la cesta</source>
        <translation>将列表的全部记录放入收集篮</translation>
    </message>
    <message>
        <source>Abrir cestas</source>
        <translation>打开收集篮</translation>
    </message>
    <message>
        <source>Abre las cestas de la tabla en curso</source>
        <translation>打开当前表的收集篮</translation>
    </message>
    <message>
        <source>&amp;Generar vista con otro visor</source>
        <translation>用其他方式查看(&amp;W)</translation>
    </message>
    <message>
        <source>Generar vista de toda la lista con otro visor</source>
        <translation>用其他方式查看整个列表</translation>
    </message>
    <message>
        <source>Exportar a &amp;Xml</source>
        <translation>导出为 &amp;XML</translation>
    </message>
    <message>
        <source>Exportar xml</source>
        <translation>导出为 XML</translation>
    </message>
    <message>
        <source>&amp;Imprimir</source>
        <translation>打印(&amp;P)</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>打印</translation>
    </message>
    <message>
        <source>&amp;Exportar a pdf</source>
        <translation>导出为 PDF(&amp;E)</translation>
    </message>
    <message>
        <source>Exportar a pdf</source>
        <translation>导出为 PDF</translation>
    </message>
    <message>
        <source>Exportar a fichero pdf</source>
        <translation>导出为 PDF 文件</translation>
    </message>
    <message>
        <source>&amp;Restaurar configuración</source>
        <translation>恢复布局(&amp;R)</translation>
    </message>
    <message>
        <source>Restaurar configuración</source>
        <translation>恢复布局</translation>
    </message>
    <message>
        <source>Restaurar configuración de la disposición de la rejilla</source>
        <translation>恢复表格布局</translation>
    </message>
    <message>
        <source>&amp;Guardar configuración</source>
        <translation>保存布局(&amp;Y)</translation>
    </message>
    <message>
        <source>Guardar configuración</source>
        <translation>保存布局</translation>
    </message>
    <message>
        <source>Guardar configuración de la disposición de la rejilla</source>
        <translation>保存表格布局</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>复制(&amp;C)</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>复制</translation>
    </message>
    <message>
        <source>Copiar selección al portapapeles</source>
        <translation>将所选内容复制到剪贴板</translation>
    </message>
    <message>
        <source>&amp;Ficha</source>
        <translation>记录(&amp;F)</translation>
    </message>
    <message>
        <source>&amp;Lista</source>
        <translation>列表(&amp;L)</translation>
    </message>
    <message>
        <source>&amp;Navegante</source>
        <translation>导航(&amp;N)</translation>
    </message>
    <message>
        <source>&amp;Cestas</source>
        <translation>收集篮(&amp;C)</translation>
    </message>
</context>
<context>
    <name>VCUserPasswordDlg</name>
    <message>
        <source>Usuario:</source>
        <translation>用户：</translation>
    </message>
    <message>
        <source>Contraseña:</source>
        <translation>密码：</translation>
    </message>
    <message>
        <source>Conectar</source>
        <translation>连接</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
</context>
</TS>
